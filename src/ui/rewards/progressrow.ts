import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import { part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { caption, goldButton, jadeButton, paperText } from '#ui/blocks';
import { ACTION, type Contents, rewardcell, rewardRow } from '#ui/rewards/rewardcell';

export interface Goal extends Contents {
  progress: readonly [now: number, goal: number];
  taken: boolean;
  /** Something can be claimed on the way; otherwise it can once the goal is reached. */
  ready?: boolean;
  /** Something has to be bought first: the claim says what. */
  locked?: boolean;
  claim(): void;
  /** Leads to where the goal can be reached. */
  go?: () => void;
  /** Instead of "go there". */
  goText?: string | number;
}

/** Something to reach, and what it gives. */
export class progressrow extends rewardcell {
  btn_draw!: Button;
  btn_jump!: Button;
  text_short!: Label;

  setData(goal: Goal): void {
    const { title, progress, taken, locked = false, claim, go, goText = 135014 } = goal;
    const { ready: isReached = progress[0] >= progress[1] } = goal;
    this.fill(goal, taken ? 'taken' : isReached && !locked ? 'ready' : 'waits', this.progress(progress));
    this.seal(taken ? text(131004) : '', title);
    this.btn_draw.node.active = !taken && isReached;
    this.btn_draw.node.getComponent(Sprite)!.grey = locked;
    this.btn_jump.node.active = !taken && !isReached && !!go;
    this.text_short.node.active = !taken && !isReached && !go;
    caption(this.btn_jump, text(goText));
    this.onPress(this.btn_draw, claim);
    if (go) this.onPress(this.btn_jump, go);
  }
}

export const progressRow = () =>
  rewardRow(
    'progressrow',
    { with: part(progressrow) },
    {},
    goldButton('btn_draw', 108006, { at: [ACTION, 0], width: 160 }),
    jadeButton('btn_jump', 135014, { at: [ACTION, 0], width: 160 }),
    paperText('text_short', 127206, { at: [ACTION, 0], fontSize: 26, bold: true, color: 0x8d7c62 }),
  );
