import { hop, wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** Trots: diagonal legs step together. */
export const fourlegged: Plan = {
  joints: {
    farhind: { at: [-40, -58], part: 'farleg' },
    farfore: { at: [24, -58], part: 'farleg' },
    hind: { at: [-58, -54], part: 'leg' },
    fore: { at: [42, -54], part: 'leg' },
    torso: { at: [-8, -60] },
    tail: { at: [-66, -78], on: 'torso' },
    head: { at: [28, -84], on: 'torso' },
  },
  layers: ['tail', 'farhind', 'farfore', 'hind', 'fore', 'torso', 'head'],
  breath: 2.2,
  step: 0.62,
  rest({ torso, tail, head }, t, unit) {
    torso.scaleY *= 1 + 0.02 * wave(t);
    torso.y += wave(t) * unit;
    head.y += 2 * wave(t, 1, -0.12) * unit;
    head.angle += 1.5 * wave(t, 1, 0.2);
    tail.angle += 7 * wave(t, 1, -0.2);
  },
  walk({ hind, fore, farhind, farfore, torso, tail, head }, t, unit) {
    const swing = 21 * wave(t);
    hind.angle += swing;
    farfore.angle += swing;
    fore.angle -= swing;
    farhind.angle -= swing;
    torso.y += 6 * hop(t, 2) * unit;
    torso.angle += 2 * wave(t, 2, 0.1);
    head.angle += 3 * wave(t, 2, -0.1);
    tail.angle += 6 + 9 * wave(t, 2, -0.2);
  },
  /** Crouches, and charges. */
  strain({ torso, head, tail, hind, farhind }, much, unit) {
    torso.y -= 10 * much * unit;
    torso.x -= 8 * much * unit;
    torso.angle += 5 * much;
    head.angle -= 10 * much;
    head.y -= 4 * much * unit;
    tail.angle -= 22 * much;
    hind.angle -= 10 * much;
    farhind.angle -= 10 * much;
  },
  strike({ all, torso, head, tail, hind, farhind, fore, farfore }, far, unit) {
    all.x += 46 * far * unit;
    all.y += 14 * far * unit;
    torso.scaleX *= 1 + 0.08 * far;
    head.x += 8 * far * unit;
    head.angle += 12 * far;
    tail.angle += 24 * far;
    fore.angle += 38 * far;
    farfore.angle += 30 * far;
    hind.angle -= 34 * far;
    farhind.angle -= 26 * far;
  },
};
