import { wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** Floats; `tail` and `crown` drift after the body. */
export const spirit: Plan = {
  joints: { body: { at: [4, -90] }, tail: { at: [4, -70], on: 'body' }, crown: { at: [4, -110], on: 'body' } },
  layers: ['tail', 'crown', 'body'],
  breath: 2.4,
  step: 1.4,
  height: 12,
  rest({ all, body, tail, crown }, t, unit) {
    all.y += 8 * wave(t) * unit;
    body.angle += 1.5 * wave(t, 1, 0.25);
    tail.angle += 5 * wave(t, 1, -0.15);
    crown.angle -= 3 * wave(t, 1, -0.2);
    crown.y += 2 * wave(t, 1, -0.2) * unit;
  },
  walk({ all, body, tail, crown }, t, unit) {
    all.y += 8 * wave(t, 2) * unit;
    body.angle -= 6 + 2 * wave(t);
    tail.angle -= 10 + 6 * wave(t, 2, -0.15);
    crown.angle += 4 * wave(t, 2, -0.2);
  },
  /** Draws itself together, and strikes from nearer. */
  strain({ all, tail, crown }, much, unit) {
    all.y += 14 * much * unit;
    all.scaleX *= 1 - 0.16 * much;
    all.scaleY *= 1 - 0.06 * much;
    tail.angle += 12 * much;
    crown.y += 6 * much * unit;
  },
  strike({ all, body, tail, crown }, far, unit) {
    all.x += 44 * far * unit;
    all.scaleX *= 1 + 0.14 * far;
    all.scaleY *= 1 + 0.1 * far;
    body.angle -= 8 * far;
    tail.angle -= 20 * far;
    crown.angle += 10 * far;
  },
};
