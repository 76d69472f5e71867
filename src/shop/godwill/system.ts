import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  GODWILL: { id: 6100, prefab: 'prefab/godwill/godwillview', name: '武将登庸', level: 'open_lv_godwill', hides: 'bars', itemdes: 401039, doors: { market: 20 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
