import type { ProgressBar } from '#engine/picture/progressbar';
import { type Tween, tween } from '#engine/time/tween';

/** The last animation of each bar. */
const fillings = new WeakMap<ProgressBar, { share: number; way: Tween<ProgressBar> }>();

/** Lets a bar grow to its new share. A smaller share than before shows at once, without an animation. */
export function fillBar(bar: ProgressBar, share: number, seconds = 0.3): void {
  const last = fillings.get(bar);
  // A redraw with the same share must not restart the animation.
  if (last?.share === share && !last.way.ended) return;
  last?.way.stop();
  if (share <= bar.progress) bar.progress = share;
  else {
    const way = tween(bar, bar.node).to(seconds, { progress: share }, { ease: 'quadOut' }).start();
    fillings.set(bar, { share, way });
  }
}
