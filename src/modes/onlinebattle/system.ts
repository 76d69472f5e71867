import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARENA_ONLINE: { id: 8400, prefab: 'prefab/onlinebattle/onlinebattleview', name: '冠军月赛', level: 'serverpvp_open_lv', hides: 'top', doors: { arena: 30 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
