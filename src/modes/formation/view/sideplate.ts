import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Clip } from '#engine/picture/clip';
import type { ProgressBar } from '#engine/picture/progressbar';
import { ProgressBar as Bar } from '#engine/picture/progressbar';
import { nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { type Plate, rowOf } from '#modes/formation/result/ends';
import { pictures } from '#modes/formation/view/pictures';
import { colour, nightText, thinOutline } from '#ui/blocks';
import { c_faceicon } from '#ui/icons/c_faceicon';
import faceicon from '#ui/icons/c_faceicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';

/** What was lost just now stays pale for so many seconds, then runs out. */
const [PALE, RUN_OUT] = [0.35, 0.4];

/** Who leads a side, how strong it is, and the life that all of it has left. */
export class sideplate extends basecomponent {
  text_name!: Label;
  text_power!: Label;
  bar_life!: ProgressBar;
  bar_lost!: ProgressBar;
  node_face!: Node;
  node_foe!: Node;
  node_figure!: Node;
  #model: latemodel | undefined;

  show({ name, power, leader }: Plate): void {
    this.text_name.text = name;
    this.text_power.text = `战力 ${commontool.instance.intToString(power)}`;
    this.bar_life.progress = this.bar_lost.progress = 1;
    const { gear, role } = leader;
    this.node_face.active = !!gear;
    this.node_foe.active = !gear;
    if (gear) {
      const icon = this.node_face.getComponent(c_faceicon)!;
      icon.setData(role?.baseInfo.face, !role, role?.baseInfo.roleID, undefined, role?.baseInfo.frame);
      icon.setIconTouchEnabled(false);
      return;
    }
    const { spineCode } = rowOf(leader);
    this.#model ??= lateFoe(this.node_figure);
    this.node_figure.scale = spineCode.startsWith('boss') ? 0.62 : 1.9;
    this.#model.show(spineCode);
  }

  /** 0 to 1. */
  setLife(share: number): void {
    if (share === this.bar_life.progress) return;
    this.bar_life.progress = share;
    const { node } = this.bar_lost;
    stopTweens(node);
    if (share > this.bar_lost.progress) this.bar_lost.progress = share;
    else tween(this.bar_lost, node).delay(PALE).to(RUN_OUT, { progress: share }, { ease: 'quadIn' }).start();
  }
}

/** The corners of a circle, for a picture that ends at its ring. */
export const circle = (radius: number) =>
  Array.from({ length: 28 }, (_, i) => {
    const angle = (i / 28) * 2 * Math.PI;
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });

/** The right one is the left one in a mirror, but for its letters. */
export function sidePlate(name: string, look: 'jade' | 'red'): Node {
  const way = look === 'red' ? -1 : 1;
  const plate = sprite('', pictures.side);
  plate.scaleX = way;
  const anchor = [way > 0 ? 0 : 1, 0.5] as const;
  const fill = (bar: string, colour: string) => {
    const made = node(
      bar,
      { at: [way * 46, 0], with: part(Bar) },
      sprite('bar', `ui/bar/${colour}`, { at: [-88, 0], anchor: [0, 0.5], size: [176, 18] }),
    );
    made.scaleX = way;
    return made;
  };
  return node(
    name,
    { at: [way * -190, 0], with: part(sideplate) },
    plate,
    nested('node_face', faceicon, { at: [way * -104, 2], scale: 0.92 }),
    node(
      'node_foe',
      { at: [way * -104, 2] },
      sprite('', 'ui/disc/6', { size: [98, 98] }),
      node('', { with: part(Clip, { shape: circle(44) }) }, node('node_figure', { at: [14, -62] })),
    ),
    nightText('text_name', '', {
      at: [way * -42, 28],
      anchor,
      size: [168, 32],
      fontSize: 24,
      bold: true,
      outline: thinOutline,
    }),
    sprite('', 'ui/bar/back', { at: [way * 46, 0], size: [184, 26] }),
    fill('bar_lost', 'gold'),
    fill('bar_life', look),
    nightText('text_power', '', {
      ...{ at: [way * -42, -29], anchor, fontSize: 21, bold: true },
      ...{ color: colour.straw, outline: thinOutline },
    }),
  );
}
