import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  LIMIT_BATTLE: { id: 6000, prefab: 'prefab/limitbattle/limitbattleview', name: '限时挑战', level: 'open_lv_limitbattle', ruled: true, hides: 'top', scroll: 1, doors: { trials: 140 }, window: { land: [4, 620], guests: [['furnace', 96, -50, 0.56]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
