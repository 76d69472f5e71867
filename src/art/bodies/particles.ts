import type { PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { swell, wave } from './motion';

interface Emitter {
  picture: string;
  count: number;
  /** Seconds that a particle lives. */
  life: number;
  tints: readonly number[];
  scale: number;
  /** Particles start on the border of this box ... */
  width: number;
  height: number;
  /** ... and move up and outwards by this much. */
  rise: number;
  spread: number;
}

const emitters: Record<string, Emitter> = {
  'particle/ui_frame2/pt': {
    picture: 'effect/spark',
    count: 10,
    life: 1.4,
    tints: [0xffe29a, 0xffffff, 0xffb8f0],
    scale: 0.42,
    width: 84,
    height: 84,
    rise: 22,
    spread: 6,
  },
  'particle/ui_frame3/pt2': {
    picture: 'effect/petal',
    count: 9,
    life: 2.4,
    tints: [0xffb8cf, 0xffe6ee],
    scale: 0.55,
    width: 96,
    height: 96,
    rise: -46,
    spread: 14,
  },
  'particle/ui_frame3/pt3': {
    picture: 'effect/spark',
    count: 8,
    life: 1.1,
    tints: [0x9be4ff, 0xffffff],
    scale: 0.36,
    width: 92,
    height: 92,
    rise: 12,
    spread: 10,
  },
};

/** A random-looking number in 0..1, always the same for the same `i`. */
const chance = (i: number) => Math.abs(Math.sin(i * 127.1) * 43758.5453) % 1;

/** How many lives a particle has before the whole cloud repeats. */
const LIVES = 6;

/** A cloud of particles, each with its own place, time and colour, that never stops. */
export function particlePlan(path: string): SkeletonPlan | undefined {
  if (!Object.hasOwn(emitters, path)) return undefined;
  const { picture, count, life, tints, scale, width, height, rise, spread } = emitters[path];
  const names = Array.from({ length: count }, (_, i) => `particle${i}`);
  return {
    width: 0,
    height: 0,
    bones: Object.fromEntries(names.map((name) => [name, {}])),
    parts: names.map((bone, i): PartPlan => ({ picture, bone, tint: tints[i % tints.length], scale })),
    animations: {
      wait: {
        seconds: life * LIVES,
        move(bones, t) {
          for (let i = 0; i < count; i++) {
            const passed = t * LIVES + i / count;
            const share = passed % 1;
            const born = chance(i * LIVES + (Math.floor(passed) % LIVES));
            const along = (born * 4) % 1;
            const side = Math.floor(born * 4);
            const x = side < 2 ? along - 0.5 : side - 2.5;
            const y = side < 2 ? side - 0.5 : along - 0.5;
            const particle = bones[names[i]];
            particle.x = x * width + (x * 2 * spread + wave(share, 1, born) * 3) * share;
            particle.y = y * height + rise * share;
            particle.angle = 120 * (share + born);
            particle.alpha = swell(share, 0, 1);
            particle.scaleX = particle.scaleY = 0.5 + 0.5 * particle.alpha;
          }
        },
      },
    },
  };
}
