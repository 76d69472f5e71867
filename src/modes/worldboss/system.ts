import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  WORLDBOSS: { id: 1600, prefab: 'prefab/worldboss/worldbossview', name: 411601, level: 180001, hides: 'bars', itemdes: 401043, icon: 'plate/dragon-head@5', music: 'superboss', doors: { day: 40, trials: 10 }, window: { land: [4, 330], guests: [['torch', 92, -62, 0.62]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
