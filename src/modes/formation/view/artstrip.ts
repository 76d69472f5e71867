import { FASHION_TYPE, SEX_TYPE } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import type { Sprite } from '#engine/picture/sprite';
import { label, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { pictures } from '#modes/formation/view/pictures';
import type { RoleDetail } from '#net/link/protocol';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { playerOf } from '#ui/people/player';

/** Beyond the left edge. */
const OUT = -1100;
/** Where his face comes to rest on the strip. */
const FACE = -200;
const DARK = 206;
/** Seconds: the dark falls, the strip slides in, his face a moment later; it holds, and leaves. */
const TIMES = { dark: 0.15, slide: 0.2, face: 0.1, hold: 0.6, leave: 0.18, light: 0.5 };

/** All goes dark, and a stroke of the broad brush with the hero's face and the name of his art crosses the screen. */
export class artstrip extends basecomponent {
  node_strip!: Node;
  img_face!: Sprite;
  text_name!: Label;
  /** Lies over everything but the heroes. */
  dark!: Node;

  clear(): void {
    for (const part of [this.dark, this.node_strip, this.img_face.node]) stopTweens(part);
    this.dark.opacity = 0;
    this.node_strip.active = false;
  }

  /** `role`: the record of another player; undefined for the player himself. */
  show({ name }: Row<'skill'>, role: RoleDetail | undefined): void {
    this.clear();
    this.node_strip.active = true;
    this.node_strip.x = OUT;
    this.text_name.text = name;
    this.img_face.picture = `icon/banshenxiang/${bustOf(role)}_bs`;
    const { dark, slide, face, hold, leave, light } = TIMES;
    const lasts = slide + face + hold;
    tween(this.dark)
      .to(dark, { opacity: DARK })
      .delay(lasts + leave)
      .to(light, { opacity: 0 })
      .start();
    tween(this.node_strip)
      .delay(dark)
      .to(slide, { x: 0 }, { ease: 'circOut' })
      .to(face + hold, { x: 14 })
      .to(leave, { x: -OUT }, { ease: 'quadIn' })
      .call(() => (this.node_strip.active = false))
      .start();
    const portrait = this.img_face.node;
    portrait.x = FACE - 420;
    tween(portrait)
      .delay(dark + face)
      .to(slide, { x: FACE }, { ease: 'backOut' })
      .start();
  }
}

/** The picture of the hero's upper half, in the robe that he wears. */
function bustOf(role: RoleDetail | undefined): string {
  const db = clientdb.instance;
  const { sex, fashion } = role
    ? playerOf({ ...role.baseInfo, ...role })
    : { sex: playerdata.instance.getSex(), fashion: features.fashion() };
  const worn = fashion.map((id) => db.getData('fashion')?.[id]).find((row) => row?.type1 === FASHION_TYPE.CLOTHING);
  return `${worn?.code ?? 'role_001'}${sex === SEX_TYPE.GIRL ? '_2' : ''}`;
}

export const artStrip = (name: string): Node =>
  node(
    name,
    { with: part(artstrip) },
    node(
      'node_strip',
      { at: [0, 340], angle: 7, active: false },
      sprite('', pictures.stroke),
      node(
        '',
        { at: [0, -125], anchor: [0.5, 0], size: [1000, 620], with: part(Clip) },
        sprite('', 'effect/rays', { at: [-196, 150], size: [620, 620], color: 0xfff0bd, opacity: 90 }),
        sprite('img_face', '', { at: [FACE, 128], size: [390, 480], angle: -5 }),
      ),
      label('text_name', '', {
        ...{ at: [146, 6], size: [400, 130], family: 'title', fontSize: 94, color: colour.cream },
        outline: { color: colour.ink, width: 13 },
      }),
    ),
  );
