import { hop, swell, wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** A soft body that leaps; the `crown` on it follows a little later. */
export const hopper: Plan = {
  joints: { feet: { at: [0, 0] }, body: { at: [0, -4] }, crown: { at: [10, -96], on: 'body' } },
  layers: ['crown', 'feet', 'body'],
  breath: 1.8,
  step: 0.7,
  rest({ body, crown }, t) {
    body.scaleY *= 1 + 0.035 * wave(t);
    body.scaleX *= 1 - 0.025 * wave(t);
    crown.angle += 4 * wave(t, 1, -0.15);
  },
  walk({ all, feet, crown }, t, unit) {
    const height = swell(t, 0.2, 0.9);
    const landed = swell((t + 0.15) % 1, 0, 0.35);
    all.y += 30 * height * unit;
    all.scaleY *= 1 + 0.07 * height - 0.16 * landed;
    all.scaleX *= 1 - 0.05 * height + 0.11 * landed;
    all.angle += 5 * wave(t, 1, 0.05) * height;
    feet.scaleY *= 1 - 0.2 * height;
    crown.angle += 8 * wave(t, 1, -0.1);
  },
  /** Flat on the ground, then a long leap. */
  strain({ all, crown }, much) {
    all.scaleY *= 1 - 0.2 * much;
    all.scaleX *= 1 + 0.12 * much;
    crown.angle += 12 * much;
  },
  strike({ all, feet, crown }, far, unit) {
    all.x += 50 * far * unit;
    all.y += 34 * far * unit;
    all.scaleX *= 1 + 0.12 * far;
    feet.x -= 12 * hop(far, 0.5) * unit;
    crown.angle += 14 * far;
  },
};
