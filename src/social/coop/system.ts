import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  THREESOME: { id: 2400, prefab: 'prefab/threesome/threesome', name: '三人组队', level: 180002, hides: 'bars', doors: { trials: 80 }, window: { land: [6, 80], guests: [['panda', 134, -44, 0.68], ['hero', 46, -46, 0.27], ['hero', 92, -56, 0.32]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
