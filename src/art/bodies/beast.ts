import type { Animation, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { hop, ramp, swell, tintOf, wave } from './motion';

/** Animations of a figure that is one drawing of this size. */
function animations(size: number): Record<string, Animation> {
  const wait: Animation = {
    seconds: 1.6,
    scattered: true,
    move({ body }, t) {
      const breath = wave(t);
      body.scaleY *= 1 + 0.035 * breath;
      body.scaleX *= 1 - 0.02 * breath;
    },
  };
  const run: Animation = {
    seconds: 0.7,
    scattered: true,
    move({ body, shadow }, t) {
      const height = hop(t, 2);
      body.y += height * size * 0.11;
      body.angle += wave(t) * 6;
      body.scaleY *= 0.93 + 0.1 * height;
      body.scaleX *= 1.05 - 0.07 * height;
      shadow.scaleX *= 1 - 0.18 * height;
      shadow.alpha *= 1 - 0.3 * height;
    },
  };
  const strike: Animation = {
    seconds: 0.6,
    events: [[0.5, 'atk']],
    move({ body }, t) {
      const back = swell(t, 0, 0.45);
      const forth = swell(t, 0.4, 1);
      body.x += (forth * 0.32 - back * 0.12) * size;
      body.y += forth * size * 0.08;
      body.angle += back * 14 - forth * 18;
      body.scaleX *= 1 + 0.12 * forth;
      body.scaleY *= 1 - 0.12 * back;
    },
  };
  const hit: Animation = {
    seconds: 0.35,
    move({ body }, t) {
      body.x += wave(t, 3) * (1 - t) * size * 0.06;
      body.scaleY *= 1 - 0.14 * swell(t, 0, 0.6);
    },
  };
  const fail: Animation = {
    seconds: 0.7,
    move({ body, shadow }, t) {
      const fall = ramp(t, 0, 0.6);
      body.y += swell(t, 0, 0.55) * size * 0.3;
      body.angle += fall * 82;
      body.alpha *= 1 - ramp(t, 0.6, 1);
      shadow.alpha *= 1 - ramp(t, 0.3, 1);
    },
  };
  const enter: Animation = {
    seconds: 0.9,
    move({ body, shadow }, t) {
      const down = ramp(t, 0, 0.55);
      const landed = swell(t, 0.5, 0.85);
      body.y += (1 - down) * size * 1.6;
      body.alpha *= ramp(t, 0, 0.2);
      body.scaleY *= 1 - 0.25 * landed;
      body.scaleX *= 1 + 0.18 * landed;
      shadow.scaleX *= down;
      shadow.alpha *= down;
    },
  };
  return {
    wait,
    wait01: wait,
    wait1: wait,
    wait2: wait,
    effect01: wait,
    defult: wait,
    run,
    run1: run,
    run2: run,
    atk: strike,
    atk1: strike,
    atk2: strike,
    atk3: strike,
    atk4: strike,
    atk5: strike,
    attack_sword: strike,
    hit,
    hurt: hit,
    fail,
    death: fail,
    move: enter,
  };
}

/** A figure of one drawing with its shadow; its feet are at the origin. */
export function beast(name: string, size: number, tint: string = tintOf(name)): SkeletonPlan {
  const large = size > 130;
  const picture = `${large ? 'portrait' : 'figure'}/${name}@${tint}`;
  const scale = size / (large ? 440 : 108);
  return {
    width: size,
    height: size,
    bones: { shadow: {}, body: {} },
    parts: [
      { picture: 'effect/shadow', bone: 'shadow', steady: true, scale: (size * 0.86) / 96 },
      { picture, bone: 'body', y: size * 0.49, scale },
    ],
    animations: animations(size),
  };
}
