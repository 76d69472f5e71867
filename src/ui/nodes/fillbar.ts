import type { ProgressBar } from '#engine/picture/progressbar';
import { stopTweens, tween } from '#engine/time/tween';

const FILLING = 0xba4;

/** A bar grows to its new share. With less than before it has begun anew, and shows that at once. */
export function fillBar(bar: ProgressBar, share: number): void {
  stopTweens(bar.node, FILLING);
  if (share < bar.progress) bar.progress = share;
  else tween(bar, bar.node).to(0.3, { progress: share }, { ease: 'quadOut' }).start(FILLING);
}
