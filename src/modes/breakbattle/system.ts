import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARENA_BREAK: { id: 8500, prefab: 'prefab/breakbattle/breakbattleview', name: '破阵争锋', level: 'breakpvp_open_lv', hides: 'bars', doors: { arena: 20 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
