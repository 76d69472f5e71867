import { ramp, swell, wave } from '#art/bodies/motion';
import type { Animation, Bones } from '#engine/skeleton/skeletondata';
import type { Plan } from './plan';

/** Tint that makes a figure dark like ink. */
const INK = 0x33465c;
const CINNABAR = 0xe2442c;

/** Bosses are slower by this factor. */
const HEAVY = 1.5;

/** The animations of figures with a plan; `rage` is the second colour of a boss. */
export function animations(
  { breath, step, height = 0, rest, walk, strain, strike }: Plan,
  unit: number,
  rage: number | undefined,
): Record<string, Animation> {
  const pace = rage ? HEAVY : 1;
  /** Adds the height at which the figure hovers, and moves its shadow. */
  const alive =
    (move: Animation['move']): Animation['move'] =>
    (joints, t) => {
      const { all, shadow } = joints;
      all.y += height * unit;
      move(joints, t);
      const near = 1 - Math.min(0.5, all.y / (220 * unit));
      shadow.x += all.x;
      shadow.scaleX *= near;
      shadow.alpha *= near;
    };
  /** Prepares a blow; the last pose stays until the blow comes. */
  const gather = (move: (joints: Bones, much: number, t: number) => void): Animation => ({
    seconds: rage ? 1 : 0.4,
    rim: CINNABAR,
    move: alive((joints, t) => move(joints, ramp(t, 0, 0.8), t)),
  });
  /** A blow. `much`: how much of the preparing pose is left, 1 to 0; `far`: how far it has gone, 0 to 1 and back. */
  const blow = (move: (joints: Bones, much: number, far: number) => void): Animation => ({
    seconds: 0.45 * pace,
    events: [[0.35, 'atk']],
    move: alive((joints, t) => move(joints, 1 - ramp(t, 0, 0.25), ramp(t, 0.05, 0.35) - ramp(t, 0.5, 1))),
  });

  /** Leans back. */
  const lean = (joints: Bones, much: number) => {
    joints.all.angle += 11 * much;
    strain(joints, much, unit);
  };
  /** Rises to come down on the ground. */
  const rise = (joints: Bones, much: number) => {
    const { all } = joints;
    all.y += 30 * much * unit;
    all.scaleY *= 1 + 0.1 * much;
    all.scaleX *= 1 - 0.05 * much;
    strain(joints, 0.5 * much, unit);
  };
  /** Swells and shakes. */
  const swellUp = (joints: Bones, much: number, t = 0) => {
    const { all } = joints;
    all.x += 3 * much * wave(t, 9) * unit;
    all.scaleX *= 1 + 0.09 * much;
    all.scaleY *= 1 + 0.05 * much;
    strain(joints, 0.35 * much, unit);
  };

  const charge = blow((joints, much, far) => {
    lean(joints, much);
    joints.all.angle -= 10 * far;
    strike(joints, far, unit);
  });
  const slam = blow((joints, much, far) => {
    rise(joints, much);
    joints.all.scaleY *= 1 - 0.2 * far;
    joints.all.scaleX *= 1 + 0.13 * far;
  });
  const cast = blow((joints, much, far) => {
    swellUp(joints, much);
    joints.all.scaleX *= 1 - 0.08 * far;
    strike(joints, 0.4 * far, unit);
  });

  const wait = { seconds: breath * pace, scattered: true, move: alive((joints, t) => rest(joints, t, unit)) };

  return {
    wait,
    /** The name by which pictures of heroes play it. */
    effect01: wait,
    run: { seconds: step * pace, scattered: true, move: alive((joints, t) => walk(joints, t, unit)) },
    windup: gather(lean),
    windup2: gather(rise),
    windup3: gather(swellUp),
    atk: charge,
    atk1: charge,
    atk2: slam,
    atk3: cast,
    /** Played when half its life is gone. */
    roar: {
      seconds: 0.6,
      color: rage ?? CINNABAR,
      move: alive((joints, t) => {
        swellUp(joints, 1.4 * swell(t, 0, 1), t);
        joints.all.y += 14 * swell(t, 0, 0.5) * unit;
      }),
    },
    /** Played on a second track, on top of what the body does. */
    hit: {
      seconds: 0.2,
      move({ all }, t) {
        const back = swell(t, 0, 1);
        all.x -= 20 * back * unit;
        all.angle += 5 * back;
        all.scaleY *= 1 - 0.14 * back;
        all.scaleX *= 1 + 0.08 * back;
      },
    },
    /** Turns dark and sinks flat to the ground. */
    fail: {
      seconds: 0.35 * pace,
      color: INK,
      move({ all, shadow }, t) {
        const down = ramp(t, 0, 1);
        all.y += height * (1 - down) * unit;
        all.scaleY *= 1 - 0.62 * down;
        all.scaleX *= 1 + 0.24 * down;
        shadow.alpha *= 1 - down;
      },
    },
    /** Comes down from above. */
    move: {
      seconds: 0.9,
      move: alive(({ all, shadow }, t) => {
        const landed = swell(t, 0.5, 0.85);
        all.y += (1 - ramp(t, 0, 0.55)) * 340 * unit;
        all.alpha *= ramp(t, 0, 0.2);
        all.scaleY *= 1 - 0.2 * landed;
        all.scaleX *= 1 + 0.14 * landed;
        shadow.alpha *= ramp(t, 0, 0.55);
      }),
    },
  };
}
