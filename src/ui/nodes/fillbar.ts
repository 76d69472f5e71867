import type { ProgressBar } from '#engine/picture/progressbar';
import { type Tween, tween } from '#engine/time/tween';

/** How each bar was filled last. */
const fillings = new WeakMap<ProgressBar, { share: number; way: Tween<ProgressBar> }>();

/** A bar grows to its new share. With less than before it has begun anew, and shows that at once. */
export function fillBar(bar: ProgressBar, share: number, seconds = 0.3): void {
  const last = fillings.get(bar);
  // Drawn anew it goes on growing.
  if (last?.share === share && !last.way.ended) return;
  last?.way.stop();
  if (share <= bar.progress) bar.progress = share;
  else {
    const way = tween(bar, bar.node).to(seconds, { progress: share }, { ease: 'quadOut' }).start();
    fillings.set(bar, { share, way });
  }
}
