import { ramp, wave } from '#art/bodies/motion';
import type { SkeletonPlan } from '#engine/skeleton/skeletondata';
import { living } from './living';

/** A mount and the cloud that carries its rider; the clouds in front of both are another skeleton. */
export function steed(code: string, unit: number): SkeletonPlan | undefined {
  const beast = living(code, unit);
  if (!beast) return;
  const { wait, run } = beast.animations;
  return {
    width: 300,
    height: 190,
    bones: {
      cloud: {},
      ...beast.bones,
      all: { parent: 'cloud', x: 96, y: 26 },
      mount2: { parent: 'cloud', x: -26, y: 66 },
    },
    parts: [
      { picture: 'effect/cloud', bone: 'cloud', x: 0, y: 46, scale: 1.08 },
      ...beast.parts.filter(({ bone }) => bone !== 'shadow'),
    ],
    animations: {
      wait: {
        seconds: 2.4,
        move(bones, t) {
          wait.move(bones, t);
          bones.cloud.y += 5 * wave(t);
        },
      },
      run: {
        seconds: 1.2,
        move(bones, t) {
          run.move(bones, (2 * t) % 1);
          bones.cloud.y += 6 * wave(t);
          bones.cloud.angle += 2 * wave(t, 1, 0.25);
        },
      },
      fail: {
        seconds: 0.9,
        move({ cloud }, t) {
          cloud.y -= 16 * ramp(t, 0, 0.6);
        },
      },
    },
  };
}
