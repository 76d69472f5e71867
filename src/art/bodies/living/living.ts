import { figures, livingDrawing, partsOf } from '#art/living/figures';
import { addPictures } from '#art/picture';
import type { BonePlan, PartPlan, SkeletonPlan } from '#engine/skeleton/skeletondata';
import { animations } from './animations';
import { crawler } from './crawler';
import { flyer } from './flyer';
import { fourlegged } from './fourlegged';
import { hopper } from './hopper';
import { plant } from './plant';
import { serpent } from './serpent';
import { spirit } from './spirit';
import { stiff, twolegged } from './twolegged';

addPictures(livingDrawing);

const plans = { crawler, hopper, flyer, fourlegged, twolegged, stiff, serpent, plant, spirit };

/** The skeleton of a living figure, its feet at the origin; `unit` is the size of its drawing's unit. */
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

  const parts: PartPlan[] = [];
  let [wide, high] = [0, 0];
  for (const bone of plan.layers) {
    const { part = bone } = plan.joints[bone];
    const drawing = drawings[part];
    if (!drawing) continue;
    const grip = plan.joints[part] ? place(part) : [0, 0];
    const [l, t, r, b] = drawing.box;
    const x = ((l + r) / 2 - grip[0]) * unit;
    const y = (grip[1] - (t + b) / 2) * unit;
    parts.push({ picture: `living/${code}/${part}`, bone, x, y, scale: unit });
    wide = Math.max(wide, -l, r);
    high = Math.max(high, -t);
  }
  const shadow: PartPlan = {
    picture: 'effect/shadow',
    bone: 'shadow',
    steady: true,
    skin: 'shadow',
    scaleX: (high / 140) * unit,
    scaleY: (high / 190) * unit,
  };
  return {
    width: 2 * wide * unit,
    height: high * unit,
    bones,
    parts: [shadow, ...parts],
    rimmed: true,
    animations: animations(plan, unit, figure.rage),
  };
}
