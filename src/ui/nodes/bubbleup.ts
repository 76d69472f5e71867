import type { Node } from '#engine/node';
import { stopTweens, tween } from '#engine/time/tween';

/** Seconds for growing and for shrinking, and between them. */
const GROWTH = 0.5;
const SHOWN = 2;

/** Shows a speech bubble for a moment. A second call starts again. */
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
