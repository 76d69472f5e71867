import type { TextBase } from '#engine/text/textbase';
import { stopTweens, tween } from '#engine/time/tween';

/** Seconds between two numbers. */
const TICK = 0.05;
const COUNTING = 0xc0;

/** Stops counting; the text stays as it is. */
export const stopCount = (label: TextBase) => stopTweens(label.node, COUNTING);

/** Counts a text from one number to another; replaces a count that is running. */
export function countUp(
  label: TextBase,
  from: number,
  to: number,
  seconds: number,
  write: (value: number) => string,
  done?: () => void,
): void {
  const steps = Math.max(1, Math.round(seconds / TICK));
  let step = 0;
  stopCount(label);
  label.text = write(from);
  tween(label.node)
    .delay(TICK)
    .call(() => {
      step++;
      label.text = write(step === steps ? to : from + ((to - from) * step) / steps);
      if (step === steps) done?.();
    })
    .repeat(steps)
    .start(COUNTING);
}
