import { wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** A body between two wings; the far one is a mirror image of the near one. */
export const flyer: Plan = {
  joints: {
    body: { at: [4, -90] },
    wing: { at: [16, -92], on: 'body' },
    farwing: { at: [-12, -92], on: 'body', part: 'wing', mirrored: true },
    tail: { at: [4, -64], on: 'body' },
  },
  layers: ['farwing', 'wing', 'tail', 'body'],
  breath: 0.9,
  step: 0.46,
  height: 40,
  rest({ all, wing, farwing, tail }, t, unit) {
    beat(wing, farwing, wave(t), 22);
    all.y += 5 * wave(t, 1, -0.2) * unit;
    tail.angle += 5 * wave(t, 1, -0.3);
  },
  walk({ all, wing, farwing, tail }, t, unit) {
    beat(wing, farwing, wave(t), 34);
    all.y += 8 * wave(t, 1, -0.2) * unit;
    all.angle -= 6;
    tail.angle -= 8 + 7 * wave(t, 1, -0.3);
  },
  /** Rises, and swoops. */
  strain({ all, wing, farwing, tail }, much, unit) {
    all.y += 24 * much * unit;
    beat(wing, farwing, much, 38);
    tail.angle += 14 * much;
  },
  strike({ all, wing, farwing, tail }, far, unit) {
    all.x += 54 * far * unit;
    all.y -= 34 * far * unit;
    beat(wing, farwing, -far, 30);
    tail.angle -= 18 * far;
  },
};

type Wing = { angle: number; scaleY: number };

/** Up at 1, down at -1. */
function beat(wing: Wing, farwing: Wing, now: number, wide: number): void {
  wing.angle += wide * now;
  farwing.angle -= wide * now;
}
