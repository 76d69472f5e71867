import { hop, wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** Walks on its roots; the crown follows a little later. */
export const plant: Plan = {
  joints: {
    roots: { at: [0, -24] },
    body: { at: [4, -20] },
    arms: { at: [4, -68], on: 'body' },
    crown: { at: [4, -104], on: 'body' },
  },
  layers: ['roots', 'arms', 'body', 'crown'],
  breath: 2.4,
  step: 0.8,
  rest({ body, arms, crown }, t) {
    body.scaleY *= 1 + 0.02 * wave(t);
    body.angle += wave(t, 1, 0.2);
    arms.angle += 3 * wave(t, 1, -0.1);
    crown.angle += 2.5 * wave(t, 1, -0.15);
  },
  walk({ roots, body, arms, crown }, t, unit) {
    roots.angle += 7 * wave(t);
    roots.scaleX *= 1 - 0.08 * hop(t, 2);
    body.angle -= 5 * wave(t, 1, -0.06);
    body.y += 6 * hop(t, 2) * unit;
    arms.angle += 9 * wave(t, 1, -0.15);
    crown.angle += 6 * wave(t, 1, -0.2);
  },
  /** Sinks into the ground, and bursts up. */
  strain({ body, arms, crown, roots }, much, unit) {
    body.y -= 12 * much * unit;
    body.scaleY *= 1 - 0.12 * much;
    arms.angle += 12 * much;
    crown.y -= 8 * much * unit;
    roots.scaleX *= 1 + 0.14 * much;
  },
  strike({ all, body, arms, crown }, far, unit) {
    all.x += 24 * far * unit;
    all.y += 22 * far * unit;
    body.scaleY *= 1 + 0.16 * far;
    arms.angle -= 22 * far;
    arms.y += 10 * far * unit;
    crown.y += 8 * far * unit;
    crown.angle -= 8 * far;
  },
};
