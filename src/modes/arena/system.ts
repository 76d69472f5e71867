import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARENA_BASE: { id: 1200, prefab: 'prefab/arena/arenabaseview', name: '比武擂台', level: 'open_lv_arena', hides: 'top', doors: { arena: 10 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
