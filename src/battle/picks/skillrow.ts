import type { Offer } from '#battle/picks/gatherskillpool';
import { faceOf } from '#battle/picks/skillface';
import { skillMedal, type skillmedal } from '#battle/picks/skillmedal';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { label, part, richtext, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { RichText } from '#engine/text/richtext';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The level as text: a word instead of a number for the last one, nothing for a battle item. */
export const levelText = ({ level, isLast }: Pick<Offer, 'level' | 'isLast'>): string =>
  level ? (isLast ? text(429001) : text(411638, level)) : '';

/** A skill in a list: what it is and what its level brings. */
export class skillrow extends basecomponent {
  medal_skill!: skillmedal;
  text_name!: Label;
  text_lv!: Label;
  text_desc!: RichText;

  show(offer: Offer): void {
    const face = faceOf(offer);
    this.medal_skill.show(face);
    this.text_name.text = face.name;
    this.text_lv.text = levelText(offer);
    this.text_desc.text = face.desc.replaceAll('\n', '　');
  }
}

export const skillRow = (): Node =>
  sprite(
    'skill',
    'ui/panel/inner',
    { size: [620, 124], with: part(skillrow) },
    skillMedal('medal_skill', 92, { at: [-242, 0] }),
    label('text_name', '', { at: [-176, 26], anchor: [0, 0.5], fontSize: 32, bold: true, color: colour.brown }),
    label('text_lv', '', { at: [286, 26], anchor: [1, 0.5], fontSize: 28, bold: true, color: colour.cinnabar }),
    richtext('text_desc', '', {
      at: [-176, -22],
      anchor: [0, 0.5],
      size: [464, 32],
      fontSize: 24,
      color: colour.brown,
    }),
  );
