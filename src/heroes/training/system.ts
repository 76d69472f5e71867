import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_TRAIN_VIEW: { id: 3200, prefab: 'prefab/actor/actorlvupview', name: 100100, level: 100001, hides: 'bars', icon: 'plate/meditation@4', doors: { training: 20 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
