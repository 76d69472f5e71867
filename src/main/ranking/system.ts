import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  RANK: { id: 2800, prefab: 'prefab/rank/poprankview', name: 116002, level: 'open_lv_rank', tip: true, icon: 'plate/podium@7', tabs: [106018, 106019, 106020], doors: { idle: 10 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
