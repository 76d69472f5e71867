import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  FASHION_MAIN_VIEW: { id: 3600, prefab: 'prefab/fashion/fashionview', name: 411404, level: 140003, hides: 'bars', icon: 'plate/robe@6', doors: { training: 10 } },
  FASHION_INFO_LIST: { id: 3610, prefab: 'prefab/fashion/layer_fashion_info', name: 411404, tab: { sys: 203643 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
