import { figures, livingDrawing, partsOf } from '#engine/art/living/figures';
import { addPictures } from '#engine/art/picture';
import { ramp, swell } from '#engine/bodies/motion';
import type { Animation, BonePlan, PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { crawler } from './crawler';
import { flyer } from './flyer';
import { fourlegged } from './fourlegged';
import { hopper } from './hopper';
import type { Plan } from './plan';
import { plant } from './plant';
import { serpent } from './serpent';
import { spirit } from './spirit';
import { stiff, twolegged } from './twolegged';

addPictures(livingDrawing);

const plans = { crawler, hopper, flyer, fourlegged, twolegged, stiff, serpent, plant, spirit };

const INK = 0x14202c;
const CINNABAR = 0xe2442c;

function animations({ breath, step, height = 0, rest, walk, strain, strike }: Plan, unit: number) {
  /** All fly, lean and cast their shadow in the same way. */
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
  const wait: Animation = { seconds: breath, scattered: true, move: alive((joints, t) => rest(joints, t, unit)) };
  const run: Animation = { seconds: step, scattered: true, move: alive((joints, t) => walk(joints, t, unit)) };
  /** Stays wound up until the blow comes. */
  const windup: Animation = {
    seconds: 0.4,
    rim: CINNABAR,
    move: alive((joints, t) => {
      const much = ramp(t, 0, 0.8);
      joints.all.angle += 11 * much;
      strain(joints, much, unit);
    }),
  };
  const atk: Animation = {
    seconds: 0.45,
    events: [[0.35, 'atk']],
    move: alive((joints, t) => {
      const much = 1 - ramp(t, 0, 0.25);
      const far = ramp(t, 0.05, 0.35) - ramp(t, 0.5, 1);
      joints.all.angle += 11 * much - 10 * far;
      strain(joints, much, unit);
      strike(joints, far, unit);
    }),
  };
  /** For a track of its own, above what the body does else. */
  const hit: Animation = {
    seconds: 0.2,
    move({ all }, t) {
      const back = swell(t, 0, 1);
      all.x -= 20 * back * unit;
      all.angle += 5 * back;
      all.scaleY *= 1 - 0.14 * back;
      all.scaleX *= 1 + 0.08 * back;
    },
  };
  /** Turns to ink and runs out flat. */
  const fail: Animation = {
    seconds: 0.35,
    color: INK,
    move({ all, shadow }, t) {
      const down = ramp(t, 0, 1);
      all.y += height * (1 - down) * unit;
      all.scaleY *= 1 - 0.62 * down;
      all.scaleX *= 1 + 0.24 * down;
      shadow.alpha *= 1 - down;
    },
  };
  return { wait, run, windup, atk, hit, fail };
}

/** A figure of the kit, its feet at the origin; `unit` is the size of its drawing's unit. */
export function living(code: string, unit: number): SkeletonPlan | undefined {
  const figure = figures[code];
  if (!figure) return;
  const plan = plans[figure.plan];
  const drawings = partsOf(code);
  const place = (name: string) => figure.joints?.[name] ?? plan.joints[name].at;

  const bones: Record<string, BonePlan> = { shadow: {}, all: {} };
  for (const [name, { on, mirrored }] of Object.entries(plan.joints)) {
    const [x, y] = place(name);
    const [fromX, fromY] = on ? place(on) : [0, 0];
    bones[name] = { parent: on ?? 'all', x: (x - fromX) * unit, y: (fromY - y) * unit, scaleX: mirrored ? -1 : 1 };
  }

  const parts: PartPlan[] = [
    { picture: 'effect/shadow', bone: 'shadow', steady: true, skin: 'shadow', scale: 1.4 * unit },
  ];
  let [left, top, right] = [0, 0, 0];
  for (const bone of plan.layers) {
    const { part = bone, grip = place(bone) } = plan.joints[bone];
    const drawing = drawings[part];
    if (!drawing) continue;
    const [l, t, r, b] = drawing.box;
    const x = ((l + r) / 2 - grip[0]) * unit;
    const y = (grip[1] - (t + b) / 2) * unit;
    parts.push({ picture: `living/${code}/${part}`, bone, x, y, scale: unit });
    [left, top, right] = [Math.min(left, l), Math.min(top, t), Math.max(right, r)];
  }
  return {
    width: (right - left) * unit,
    height: -top * unit,
    bones,
    parts,
    rimmed: true,
    animations: animations(plan, unit),
  };
}
