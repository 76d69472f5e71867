import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TOWER_MAIN: { id: 5400, prefab: 'prefab/tower/towermainview', name: '试炼塔', level: 'open_lv_tower', hides: 'top', scroll: 1.5, music: 'tower', doors: { trials: 30 }, window: { land: [3, 420], guests: [['trials/pagoda', 92, -62, 0.3]] } },
  TOWER: { id: 5600, prefab: 'prefab/tower/towerview', name: '试炼之塔', level: 'open_lv_tower', hides: 'top', music: 'tower' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
