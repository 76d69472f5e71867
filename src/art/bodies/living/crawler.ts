import { hop, wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** Low, on many legs. Half of them step while the others carry. */
export const crawler: Plan = {
  joints: {
    odd: { at: [0, -50] },
    even: { at: [0, -50] },
    body: { at: [0, -34] },
    head: { at: [40, -50], on: 'body' },
    tail: { at: [-70, -60], on: 'body' },
  },
  layers: ['tail', 'odd', 'even', 'body', 'head'],
  breath: 2,
  step: 0.5,
  rest({ body, head, tail }, t, unit) {
    tail.angle += 4 * wave(t, 1, -0.2);
    body.y += 2 * wave(t) * unit;
    body.scaleY *= 1 + 0.025 * wave(t);
    head.angle += 3 * wave(t, 1, -0.1);
  },
  walk({ odd, even, body, head, tail }, t, unit) {
    tail.angle += 6 * wave(t, 1, -0.2);
    odd.y += 15 * Math.max(0, wave(t)) * unit;
    even.y += 15 * Math.max(0, -wave(t)) * unit;
    odd.angle -= 9 * wave(t, 1, 0.25);
    even.angle += 9 * wave(t, 1, 0.25);
    body.y += 5 * hop(t, 2) * unit;
    body.angle += 3 * wave(t, 1, 0.1);
    head.angle += 4 * wave(t, 2);
  },
  /** Rears up, and drops. */
  strain({ body, head, odd, even }, much, unit) {
    body.angle += 15 * much;
    body.y += 12 * much * unit;
    head.angle += 8 * much;
    odd.angle += 5 * much;
    even.angle += 3 * much;
  },
  strike({ all, body, head }, far, unit) {
    all.x += 34 * far * unit;
    body.angle -= 12 * far;
    body.scaleX *= 1 + 0.1 * far;
    body.scaleY *= 1 - 0.12 * far;
    head.x += 14 * far * unit;
  },
};
