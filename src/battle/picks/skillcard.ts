import type { Offer } from '#battle/picks/gatherskillpool';
import { faceOf, type SkillFace } from '#battle/picks/skillface';
import { skillMedal, type skillmedal } from '#battle/picks/skillmedal';
import { SKILL_TYPE } from '#battle/world/gatherdefine';
import { SCHOOLS } from '#data/commondefine';
import { column, row } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, type Place, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

/** Card, colour of the text and lit mark by kind. */
const looks = {
  active: { card: 'pick/active', color: 0x1f7f6c, mark: 'ui/pip/2' },
  passive: { card: 'pick/passive', color: 0x6a3fa8, mark: 'ui/pip/4' },
  last: { card: 'pick/last', color: 0xb8401f, mark: 'ui/pip/6' },
};
const DESC = 204;

/** Up to three numbers fit in a line. */
function inLines(gains: string): string[] {
  const parts = gains.split('　');
  return parts.length > 3 ? [parts.slice(0, 2).join('　'), parts.slice(2).join('　')] : [gains];
}

/** One choice of a battle level: what it is, how high, and what it brings. */
export class skillcard extends basecomponent {
  medal_skill!: skillmedal;
  img_card!: Sprite;
  img_school!: Sprite;
  node_new!: Node;
  node_level!: Node;
  node_marks!: Node;
  node_shine!: Node;
  text_school!: Label;
  text_name!: Label;
  text_lv!: Label;
  text_last!: Label;
  text_desc!: Label;
  text_gain!: RichText;

  show(offer: Offer, levels: number): SkillFace {
    const face = faceOf(offer);
    const { type, name, desc, school, level, isLast } = face;
    const look = looks[isLast ? 'last' : type === SKILL_TYPE.zhu_dong ? 'active' : 'passive'];
    this.medal_skill.show(face);
    this.img_card.picture = look.card;
    this.img_school.active = school > 0;
    if (school) this.img_school.picture = `pick/school${school}`;
    this.text_school.text = SCHOOLS[school];
    this.text_name.text = name;
    const [words, ...told] = desc.split('\n');
    const gains = told.flatMap(inLines);
    this.text_desc.text = words;
    // Numbers take a line each; the text for the last level may need more.
    const isTold = gains[0]?.startsWith('<');
    this.text_gain.overflow = isTold ? 'wrap' : 'shrink';
    this.text_gain.text = gains.join('\n');
    if (!isTold) this.text_gain.node.height = gains.length * this.text_gain.lineHeight;
    this.text_lv.text = level;
    this.text_lv.color = look.color;
    this.node_new.active = level === 1;
    this.node_level.active = level > 0 && !isLast;
    this.text_last.active = this.node_shine.active = isLast;
    this.node_marks.children.forEach((mark, i) => {
      mark.active = level > 0 && i < levels;
      replaceSpriteFrame(mark, i < level ? look.mark : 'ui/pip/off');
      mark.opacity = i < level ? 255 : 110;
    });
    return face;
  }
}

export const skillCard = (name: string, place: Place = {}): Node =>
  node(
    name,
    { size: [226, 470], ...place, with: [part(skillcard), part(Button)] },
    node('node_shine', {}, sprite('', 'effect/glow', { size: [460, 760], color: colour.gold, opacity: 190 })),
    sprite('img_card', 'pick/active', { size: [236, 480] }),
    skillMedal('medal_skill', 132, { at: [0, 147] }),
    sprite(
      'img_school',
      'pick/school1',
      { at: [-60, 194], size: [40, 40] },
      label('text_school', '', { at: [0, 1], fontSize: 23, bold: true }),
    ),
    label('text_name', '', { at: [0, 26], size: [196, 44], fontSize: 34, bold: true, color: colour.brown }),
    row(
      'node_level',
      { at: [0, -24], size: [0, 60], spacingX: 6 },
      label('', '第', { fontSize: 24, bold: true, color: 0x7a6248 }),
      label('text_lv', '', { fontSize: 50, bold: true }),
      label('', '重', { fontSize: 24, bold: true, color: 0x7a6248 }),
    ),
    label('text_last', 429001, {
      at: [0, -24],
      fontSize: 40,
      bold: true,
      color: 0xffe98a,
      outline: { color: 0x8a2a16, width: 5 },
    }),
    row(
      'node_marks',
      { at: [0, -66], size: [0, 24], spacingX: 2 },
      ...Array.from({ length: 6 }, () => sprite('', 'ui/pip/off', { size: [24, 24] })),
    ),
    column(
      'node_desc',
      { at: [0, -88], anchor: [0.5, 1], size: [DESC, 0] },
      label('text_desc', '', { size: [DESC, 0], overflow: 'wrap', fontSize: 24, lineHeight: 32, color: colour.brown }),
      richtext('text_gain', '', { size: [DESC, 0], fontSize: 24, lineHeight: 32, color: colour.brown }),
    ),
    sprite(
      'node_new',
      'ui/button/small/red',
      { at: [76, 208], size: [84, 58] },
      label('', '新', { at: [0, 4], fontSize: 26, bold: true }),
    ),
  );

/** A small `skillCard`, for a battle that goes on meanwhile. */
export const skillPlate = (name: string, place: Place = {}): Node =>
  node(
    name,
    { size: [230, 176], ...place, with: [part(skillcard), part(Button)] },
    node('node_shine', {}, sprite('', 'effect/glow', { size: [330, 280], color: colour.gold, opacity: 190 })),
    sprite('img_card', 'pick/active', { active: false }),
    sprite('', 'ui/panel/inner', { size: [230, 176] }),
    skillMedal('medal_skill', 78, { at: [-68, 40] }),
    sprite(
      'img_school',
      'pick/school1',
      { at: [-98, 66], size: [30, 30] },
      label('text_school', '', { at: [0, 1], fontSize: 20, bold: true }),
    ),
    label('text_name', '', { at: [42, 60], size: [136, 34], fontSize: 27, bold: true, color: colour.brown }),
    row(
      'node_level',
      { at: [42, 24], size: [0, 34], spacingX: 3 },
      label('', '第', { fontSize: 20, bold: true, color: 0x7a6248 }),
      label('text_lv', '', { fontSize: 30, bold: true }),
      label('', '重', { fontSize: 20, bold: true, color: 0x7a6248 }),
    ),
    label('text_last', 429001, { at: [42, 24], fontSize: 25, bold: true, color: 0xb8401f }),
    label('text_desc', '', {
      ...{ at: [0, -40], size: [212, 76], overflow: 'wrap', align: 'center' },
      ...{ fontSize: 20, lineHeight: 25, color: colour.brown },
    }),
    node('', { active: false }, node('node_marks'), richtext('text_gain', '', { size: [DESC, 0], fontSize: 20 })),
    sprite(
      'node_new',
      'ui/button/small/red',
      { at: [90, 82], size: [62, 44] },
      label('', '新', { at: [0, 3], fontSize: 21, bold: true }),
    ),
  );
