import { beast } from '#art/bodies/beast';
import { effectPlan, hurtPlan } from '#art/bodies/effects';
import { daoyun, mountClouds, weapon, wing, zhenqi } from '#art/bodies/gear';
import { heroArm, heroBody, heroPicture } from '#art/bodies/hero';
import { particlePlan } from '#art/bodies/particles';
import { drawPicture } from '#art/picture';
import { nameOf } from '#engine/asset';
import { makers } from '#engine/bundle';
import { SkeletonData, type SkeletonPlan } from '#engine/skeleton/skeletondata';

const drawn = (name: string) => drawPicture(`figure/${name}`) !== undefined;

/** A body plan for each folder of models. */
const models: Record<string, (name: string) => SkeletonPlan | undefined> = {
  hurt: (name) => effectPlan(name) ?? hurtPlan(name),
  effect: (name) => effectPlan(name) ?? hurtPlan(name),
  weapon: (name) => (drawn(name) ? weapon(name) : undefined),
  wing: (name) => (drawn(name) ? wing(name) : undefined),
  zhenqi: (name) => (drawn(name) ? zhenqi(name) : undefined),
  daoyun: (name) => (drawn(name) ? daoyun(name) : undefined),
  mount: (name) => (name.endsWith('_2') ? mountClouds : undefined),
  role(name) {
    const [, who, part] = /^(\w*\d+_[12])_(st|sb)$/.exec(name) ?? [];
    return who ? (part === 'sb' ? heroArm(who) : heroBody(who)) : undefined;
  },
};

/** Pictures of heroes and beasts that fill half a screen. */
function large(name: string): SkeletonPlan | undefined {
  const [, clothing, sex = 1] = /^(role_\d+)(?:_([12]))?$/.exec(name) ?? [];
  if (clothing) return heroPicture(`${clothing}_${sex}`, 1.6);
  return drawn(name) ? beast(name, 560, 'cream') : undefined;
}

function planFor(path: string): SkeletonPlan | undefined {
  const [root, kind] = path.split('/');
  const name = nameOf(path);
  if (root === 'model') return Object.hasOwn(models, kind) ? models[kind](name) : undefined;
  return root === 'spine' ? (effectPlan(name) ?? large(name)) : undefined;
}

const known = new Map<string, SkeletonData | undefined>();

/** The skeleton of a path (`spine/ui_select/ui_select`), or nothing. */
function skeletonFor(path: string): SkeletonData | undefined {
  if (!known.has(path)) {
    const plan = planFor(path);
    known.set(path, plan && new SkeletonData(path, plan));
  }
  return known.get(path);
}

/** Folders of living figures, and how large a unit of their drawings is shown. */
const sizes: Record<string, number> = { enemy: 0.3, boss: 0.62, animal: 1.45, mount: 0.74, panda: 2.6 };
const sizeOf = (path: string): number | undefined => sizes[/^(?:model|spine)\/(\w+)\//.exec(path)?.[1] ?? ''];

/** Foes, bosses, beasts and mounts (`model/enemy/toad/toad`) are in modules that the login doesn't load. */
export async function loadSkeleton(path: string): Promise<SkeletonData | undefined> {
  const size = sizeOf(path);
  if (size && !known.has(path)) {
    const name = nameOf(path);
    const plan = path.startsWith('model/mount/')
      ? (await import('#art/bodies/living/steed')).steed(name.replace(/_1$/, ''), size)
      : (await import('#art/bodies/living/living')).living(name, size);
    if (plan) known.set(path, new SkeletonData(path, plan));
  }
  return known.get(path) ?? skeletonFor(path);
}

makers.set('SkeletonData', {
  has: (path) => sizeOf(path) !== undefined || skeletonFor(path) !== undefined,
  make: loadSkeleton,
});
makers.set('ParticleAsset', {
  has: (path) => particlePlan(path) !== undefined,
  make(path) {
    const plan = particlePlan(path);
    return plan && new SkeletonData(path, plan);
  },
});
