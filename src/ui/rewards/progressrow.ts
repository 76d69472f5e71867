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
  /** Whether the reward can be claimed; absent: when the goal is reached. */
  ready?: boolean;
  /** Something else is missing, like a purchase: the button is grey, and `claim` tells the player what. */
  locked?: boolean;
  claim(): void;
  /** Opens the screen on which the player can reach the goal. */
  go?: () => void;
  /** The goal can be reached again while a reward waits to be claimed: `go` stays visible. */
  goesOn?: boolean;
  /** Text of the button for `go`. */
  goText?: string | number;
}

/** Width of a single button, and of each of two beside the goods. */
const [ALONE, PAIRED] = [160, 112];

/** A goal and its reward. */
export class progressrow extends rewardcell {
  btn_draw!: Button;
  btn_jump!: Button;
  text_short!: Label;

  setData(goal: Goal): void {
    const { title, progress, taken, locked = false, claim, go, goesOn = false, goText = 135014 } = goal;
    const { ready: isReached = progress[0] >= progress[1] } = goal;
    const isReady = !taken && isReached;
    const isOpen = !taken && (!isReached || goesOn);
    this.#arrange(isReady && isOpen && !!go);
    this.fill(goal, taken ? 'taken' : isReached && !locked ? 'ready' : 'waits', this.progress(progress));
    this.seal(taken ? text(131004) : '', title);
    this.btn_draw.node.active = isReady;
    this.btn_draw.node.getComponent(Sprite)!.grey = locked;
    this.btn_jump.node.active = isOpen && !!go;
    this.text_short.node.active = !taken && !isReached && !go;
    caption(this.btn_jump, text(goText));
    this.onPress(this.btn_draw, claim);
    if (go) this.onPress(this.btn_jump, go);
  }

  /** Two buttons stand on the line of the goods, where they take the place of the last one. */
  #arrange(isPair: boolean): void {
    this.goods_row.columns = isPair ? 3 : 4;
    for (const [i, { node }] of [this.btn_draw, this.btn_jump].entries()) {
      node.width = isPair ? PAIRED : ALONE;
      node.setPosition(isPair ? ACTION + 24 - PAIRED * i : ACTION, isPair ? -20 : 0);
    }
  }
}

export const progressRow = () =>
  rewardRow(
    'progressrow',
    { with: part(progressrow) },
    {},
    goldButton('btn_draw', 108006, { at: [ACTION, 0], width: ALONE }),
    jadeButton('btn_jump', 135014, { at: [ACTION, 0], width: ALONE }),
    paperText('text_short', 127206, { at: [ACTION, 0], fontSize: 26, bold: true, color: 0x8d7c62 }),
  );
