import type { Weather } from '#art/lands/land';
import type { SkeletonPlan } from '#engine/skeleton/skeletondata';
import { wave } from './motion';

/** A random-looking number in 0..1, always the same for the same `i`. */
const chance = (i: number) => Math.abs(Math.sin(i * 127.1 + 7) * 43758.5453) % 1;

/** The weather repeats after `LIVES * SECONDS` seconds. */
const LIVES = 5;
const SECONDS = 60;

/** One skeleton for all that drifts through the air of a land; its parts are the flakes. */
export function weatherPlan(sorts: readonly Weather[]): SkeletonPlan {
  const flakes = sorts.flatMap((sort) =>
    Array.from({ length: sort.count }, (_, i) => ({ sort, share: i / sort.count })),
  );
  return {
    width: 0,
    height: 0,
    bones: Object.fromEntries(flakes.map((_, i) => [i, {}])),
    parts: flakes.map(({ sort: { picture, tints } }, i) => ({
      picture,
      bone: String(i),
      tint: tints[i % tints.length],
    })),
    animations: {
      wait: {
        seconds: SECONDS * LIVES,
        move(bones, t) {
          for (let i = 0; i < flakes.length; i++) {
            const { sort, share } = flakes[i];
            const { at, reach, way, sway = 0, spin = 0, alpha = 1, scale } = sort;
            // A whole number of lives fits into the animation, so that it repeats without a jump.
            const lives = Math.max(1, Math.round((SECONDS * LIVES) / sort.life));
            const passed = t * lives + share;
            const age = passed % 1;
            const born = i * 61 + (Math.floor(passed) % lives);
            const bone = bones[i];
            bone.x = at[0] + (2 * chance(born) - 1) * reach[0] + way[0] * age + sway * wave(age, 1.5, chance(i));
            bone.y = at[1] + (2 * chance(born + 0.5) - 1) * reach[1] + way[1] * age;
            bone.scaleX = bone.scaleY = scale[0] + (scale[1] - scale[0]) * chance(born + 0.3);
            bone.angle = spin * (age + chance(i));
            bone.alpha = alpha * Math.min(1, 4 * age, 4 * (1 - age));
          }
        },
      },
    },
  };
}
