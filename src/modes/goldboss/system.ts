import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GOLD_BOSS: { id: 7400, prefab: 'prefab/goldboss/goldbossview', name: 422000, level: 180003, hides: 'bars', music: 'goldboss', doors: { trials: 20 }, window: { land: [10, 40], guests: [['goldtoad', 8, -36, 0.55], ['goldbeast', 92, -54, 0.7]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
