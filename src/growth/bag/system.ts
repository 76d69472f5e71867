import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  BAG: { id: 800, prefab: 'prefab/bag/bagview', name: '背包', hides: 'top', icon: 'plate/knapsack@5' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
