import { hop, swell, wave } from '#art/bodies/motion';
import type { Plan } from './plan';

/** Waddles upright, with something in its hand. */
export const twolegged: Plan = {
  joints: {
    farhip: { at: [-20, -40], part: 'farleg' },
    hip: { at: [20, -40], part: 'leg' },
    torso: { at: [2, -34] },
    back: { at: [0, -90], on: 'torso' },
    fararm: { at: [-34, -82], on: 'torso' },
    arm: { at: [36, -82], on: 'torso' },
    head: { at: [4, -84], on: 'torso' },
  },
  layers: ['back', 'farhip', 'hip', 'fararm', 'torso', 'head', 'arm'],
  breath: 2,
  step: 0.7,
  rest({ torso, head, arm, fararm, back }, t, unit) {
    torso.scaleY *= 1 + 0.02 * wave(t);
    head.y += 1.5 * wave(t, 1, -0.1) * unit;
    head.angle += 1.5 * wave(t, 1, 0.2);
    arm.angle += 3 * wave(t, 1, -0.1);
    fararm.angle -= 4 * wave(t, 1, -0.15);
    back.angle += 2 * wave(t, 1, -0.2);
  },
  walk({ torso, head, hip, farhip, arm, fararm, back }, t, unit) {
    hip.y += 12 * Math.max(0, wave(t)) * unit;
    farhip.y += 12 * Math.max(0, -wave(t)) * unit;
    hip.angle += 10 * wave(t, 1, 0.25);
    farhip.angle -= 10 * wave(t, 1, 0.25);
    torso.angle += 6 * wave(t);
    torso.y += 5 * hop(t, 2) * unit;
    head.angle -= 3 * wave(t, 1, -0.08);
    arm.angle += 7 * wave(t, 1, 0.2);
    fararm.angle -= 12 * wave(t, 1, 0.2);
    back.angle -= 5 * wave(t, 1, -0.15);
  },
  /** Lifts its weapon, and chops. */
  strain({ torso, head, arm, fararm }, much, unit) {
    arm.angle += 30 * much;
    arm.x += 6 * much * unit;
    arm.y += 18 * much * unit;
    fararm.angle -= 24 * much;
    torso.angle += 4 * much;
    head.angle += 4 * much;
  },
  strike({ all, torso, head, arm, fararm, hip }, far, unit) {
    all.x += 34 * far * unit;
    arm.angle -= 62 * far;
    torso.angle -= 12 * far;
    head.angle += 4 * far;
    fararm.angle += 26 * far;
    hip.x += 10 * far * unit;
  },
};

/** Arms and legs stiff: comes in leaps. */
export const stiff: Plan = {
  ...twolegged,
  step: 0.6,
  walk({ all, torso, head, arm, fararm }, t, unit) {
    const height = swell(t, 0.15, 0.85);
    const landed = swell((t + 0.2) % 1, 0, 0.4);
    all.y += 34 * height * unit;
    all.scaleY *= 1 - 0.1 * landed;
    all.scaleX *= 1 + 0.06 * landed;
    torso.angle -= 3 * height;
    arm.angle += 9 * (height - landed);
    fararm.angle += 7 * (height - landed);
    head.angle += 3 * landed;
  },
};
