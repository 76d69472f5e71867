import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { ProgressBar as Bar } from '#engine/picture/progressbar';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import type { Plate } from '#modes/formation/formationmode';
import { leaderFace, type leaderface } from '#modes/formation/result/leaderface';
import { pictures } from '#modes/formation/view/pictures';
import { colour, nightText, thinOutline } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { powerText } from '#ui/people/powertext';

/** Seconds for which life that was just lost stays pale in the bar, and in which it then runs out. */
const [PALE, RUN_OUT] = [0.35, 0.4];

/** Who leads a side, how strong it is, and the life that all of it has left. */
export class sideplate extends basecomponent {
  text_name!: Label;
  text_power!: Label;
  bar_life!: ProgressBar;
  bar_lost!: ProgressBar;
  leader_side!: leaderface;

  show({ name, power, leader }: Plate): void {
    this.text_name.text = name;
    this.text_power.text = powerText(power);
    stopTweens(this.bar_lost.node);
    this.bar_life.progress = this.bar_lost.progress = 1;
    this.leader_side.show(leader);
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

/** The right plate is the left one in a mirror, except for the letters. */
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
    leaderFace('leader_side', { at: [way * -104, 2] }),
    nightText('text_name', '', {
      at: [way * -42, 28],
      anchor,
      widest: 168,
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
