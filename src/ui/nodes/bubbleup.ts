import type { Node } from '#engine/node';
import { stopTweens, tween } from '#engine/time/tween';

/** Seconds in which it grows and shrinks, and for which it can be read. */
const GROWTH = 0.5;
const SHOWN = 2;

/** What somebody says shows for a moment; said again, it begins anew. */
export function bubbleUp(bubble: Node): void {
  stopTweens(bubble);
  bubble.active = true;
  bubble.scale = 0.01;
  tween(bubble)
    .to(GROWTH, { scale: 1 }, { ease: 'backOut' })
    .delay(SHOWN)
    .to(GROWTH, { scale: 0.01 }, { ease: 'backOut' })
    .call(() => {
      bubble.active = false;
    })
    .start();
}
