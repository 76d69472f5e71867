import type { Animation, Bone, PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { hop, lightOf, ramp, swell, tintOf, wave } from './motion';

/** Drawings that are held at their middle, and those whose grip is at the top left. */
const ROUND = /^(?:lotus-flower|flame-spin|frozen-ring|whirlwind|sunbeams|gear-hammer|shining-sword)$/;
const HANGING = /^(?:curvy-knife|pointy-sword)$/;

const metals = ['steel', 'sky', 'gold', 'steel', 'jade', 'sky'];
const feathers = ['cream', 'sky', 'gold', 'cream', 'purple', 'jade'];

const still = (seconds: number): Animation => ({ seconds, move: () => {} });

/** Held at the origin, pointing up and to the right. */
export function weapon(name: string): SkeletonPlan {
  const size = 168;
  const grip = ROUND.test(name) ? 0 : size * 0.36;
  const picture = `portrait/${name}@${tintOf(name, metals)}`;
  return {
    width: size,
    height: size,
    bones: { weapon: {} },
    parts: [{ picture, bone: 'weapon', x: grip, y: grip, scale: size / 440, angle: HANGING.test(name) ? 90 : 0 }],
    animations: {
      wait: {
        seconds: 2.4,
        move: ({ weapon }, t) => {
          weapon.angle += wave(t, 1, 0.1) * 2;
        },
      },
      run: {
        seconds: 0.62,
        move: ({ weapon }, t) => {
          weapon.angle += 8 + wave(t, 1, 0.1) * 6;
        },
      },
      fail: {
        seconds: 0.9,
        move: ({ weapon }, t) => {
          weapon.angle -= ramp(t, 0, 0.6) * 70;
        },
      },
    },
  };
}

/** Drawings that show both wings. */
const PAIRS = /^(?:fairy-wings|angel-wings|butterfly)$/;

export function wing(name: string): SkeletonPlan {
  const picture = `portrait/${name}@${tintOf(name, feathers)}`;
  const beat =
    (swings: number, wide: number): Animation['move'] =>
    ({ left, right }, t) => {
      const now = wave(t, swings);
      left.angle -= now * wide;
      right.angle += now * wide;
      left.scaleX *= 0.94 + 0.08 * now;
      right.scaleX *= 0.94 + 0.08 * now;
    };
  const pair: PartPlan[] = [
    { picture, bone: 'left', x: -92, y: 62, scale: 0.5 },
    { picture, bone: 'right', x: -92, y: 62, scale: 0.46 },
  ];
  return {
    width: 360,
    height: 260,
    bones: { left: { x: -8 }, right: { x: 14, scaleX: -1 } },
    parts: PAIRS.test(name) ? [{ picture, bone: 'left', x: 8, y: 30, scale: 0.78 }] : pair,
    animations: {
      wait: { seconds: 2.4, move: beat(1, PAIRS.test(name) ? 2 : 7) },
      run: { seconds: 1.2, move: beat(2, PAIRS.test(name) ? 4 : 13) },
      fail: still(0.9),
    },
  };
}

const drift: Record<string, Animation> = {
  wait: {
    seconds: 2.4,
    move: ({ all }, t) => {
      all.y += 5 * wave(t);
    },
  },
  run: {
    seconds: 1.2,
    move({ all }, t) {
      all.y += 6 * wave(t);
      all.angle += 2 * wave(t, 1, 0.25);
    },
  },
  fail: {
    seconds: 0.9,
    move: ({ all }, t) => {
      all.y -= 16 * ramp(t, 0, 0.6);
    },
  },
};

/** The clouds in front of a rider and the mount. */
export const mountClouds: SkeletonPlan = {
  width: 300,
  height: 190,
  bones: { all: {} },
  parts: [
    { picture: 'effect/cloud', bone: 'all', x: 18, y: 28, scale: 0.5, scaleX: -1 },
    { picture: 'effect/cloud', bone: 'all', x: 92, y: 26, scale: 0.56 },
    { picture: 'effect/cloud', bone: 'all', x: -86, y: 14, scale: 0.42, scaleX: -1 },
  ],
  animations: drift,
};

/** Rings of light that rise from a sign on the ground. */
export function zhenqi(name: string): SkeletonPlan {
  const tint = lightOf(name);
  const rise: Animation['move'] = ({ glow, mark, one, two }, t) => {
    glow.alpha *= 0.85 + 0.15 * wave(t, 2);
    mark.alpha *= 0.8 + 0.2 * wave(t, 2);
    mark.scaleX *= 1 + 0.05 * wave(t, 2);
    lift(one, t);
    lift(two, (t + 0.5) % 1);
  };
  const lift = (ring: Bone, t: number) => {
    ring.y += 150 * t;
    ring.alpha *= swell(t, 0, 1);
    ring.scaleX *= 1.1 - 0.4 * t;
  };
  const ring = { picture: 'effect/ring', tint, light: true, scaleX: 1.5, scaleY: 0.42, y: -82, alpha: 0.75 };
  return {
    width: 260,
    height: 260,
    bones: { glow: {}, mark: {}, one: {}, two: {} },
    parts: [
      { picture: 'effect/glow', bone: 'glow', tint, light: true, scaleX: 2.3, scaleY: 1.7, y: -30, alpha: 0.5 },
      { picture: `bare/${name}`, bone: 'mark', tint, light: true, scaleX: 0.95, scaleY: 0.34, y: -82, alpha: 0.7 },
      { ...ring, bone: 'one' },
      { ...ring, bone: 'two' },
    ],
    animations: { wait: { seconds: 3, move: rise }, run: { seconds: 1.5, move: rise } },
  };
}

/** A slow wheel of light behind the back. */
export function daoyun(name: string): SkeletonPlan {
  const tint = lightOf(name);
  return {
    width: 340,
    height: 340,
    bones: { ring: {}, mark: {} },
    parts: [
      { picture: 'effect/glow', bone: 'ring', tint, light: true, scale: 3, alpha: 0.28 },
      { picture: `bare/${name}`, bone: 'mark', tint, light: true, scale: 1.02, alpha: 0.34 },
      { picture: 'effect/ring', bone: 'ring', tint, light: true, scale: 2.5, alpha: 0.5 },
    ],
    animations: {
      wait: {
        seconds: 16,
        move({ ring, mark }, t) {
          mark.angle += 360 * t;
          ring.scaleX *= 1 + 0.03 * wave(t, 6);
          ring.scaleY *= 1 + 0.03 * wave(t, 6);
          ring.alpha *= 0.85 + 0.15 * hop(t, 6);
        },
      },
    },
  };
}
