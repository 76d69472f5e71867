import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TREASURE_LIST: { id: 5900, prefab: 'prefab/treasure/treasureview', name: '宝物列表', level: 'open_lv_fabao', hides: 'top', icon: 'plate/crystal-ball@4', doors: { training: 100 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
