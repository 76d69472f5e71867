import { wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** A wave runs from the head to the tail. */
export const serpent: Plan = {
  joints: {
    tail: { at: [0, -20] },
    coil: { at: [0, -16] },
    neck: { at: [-22, -62], on: 'coil' },
    head: { at: [4, -124], on: 'neck' },
  },
  layers: ['tail', 'coil', 'neck', 'head'],
  breath: 2.2,
  step: 0.9,
  rest({ tail, coil, neck, head }, t, unit) {
    head.angle += 2.5 * wave(t);
    head.y += 2 * wave(t, 1, 0.1) * unit;
    neck.angle += 3 * wave(t, 1, -0.08);
    coil.scaleX *= 1 + 0.02 * wave(t, 1, -0.16);
    tail.angle += 3 * wave(t, 1, -0.25);
  },
  walk({ tail, coil, neck, head }, t, unit) {
    head.x += 5 * wave(t) * unit;
    head.angle += 4 * wave(t, 1, 0.1);
    neck.angle -= 7 * wave(t, 1, -0.11);
    coil.x += 6 * wave(t, 1, -0.22) * unit;
    coil.scaleX *= 1 + 0.07 * wave(t, 1, -0.22);
    coil.scaleY *= 1 - 0.05 * wave(t, 1, -0.22);
    tail.x -= 7 * wave(t, 1, -0.33) * unit;
    tail.angle += 4 * wave(t, 1, -0.33);
  },
  /** Draws its head back, and darts. */
  strain({ coil, neck, head }, much, unit) {
    neck.angle += 16 * much;
    neck.x -= 6 * much * unit;
    head.angle -= 14 * much;
    head.x -= 8 * much * unit;
    coil.scaleY *= 1 + 0.05 * much;
  },
  strike({ all, tail, neck, head }, far, unit) {
    all.x += 16 * far * unit;
    neck.angle -= 26 * far;
    neck.scaleY *= 1 + 0.1 * far;
    head.x += 30 * far * unit;
    head.angle += 16 * far;
    tail.x -= 10 * far * unit;
  },
};
