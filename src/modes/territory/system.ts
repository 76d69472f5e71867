import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TERRITORY: { id: 6400, prefab: 'prefab/territory/territoryview', name: '封地', level: 'open_lv_territory', hides: 'top', itemdes: 401040, music: 'territory', doors: { day: 50 }, window: { land: [6, 400], guests: [['deer', 100, -48, 0.8]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
