import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  DAILY_COPY: { id: 8200, prefab: 'prefab/dailycopy/dailycopyview', name: '日常副本', level: 'open_lv_dailycopy', hides: 'top', itemdes: 401037, doors: { day: 10, trials: 40 }, window: { land: [2, 60], guests: [['fox', 104, -50, 0.8]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
