import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARENA: { id: 8300, prefab: 'prefab/arena/arenamainview', name: '竞技场', level: 'arena_open_level', hides: 'top', music: 'jinjichang', scroll: 1.5, hall: 'arena', doors: { trials: 50 }, window: { land: [8, 170], guests: [['hero', 16, -50, 0.34], ['clay', 116, -50, 1]] } },
  ARENA_ONLINE_MAIN: { id: 8410, prefab: 'prefab/arena/arenamainview', name: '冠军月赛', level: 'serverpvp_open_lv', hides: 'top', music: 'jinjichang', scroll: 1 },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
