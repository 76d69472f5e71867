import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  EQUIP_STONE_CONTENT: { id: 3140, prefab: 'prefab/equip/layer_stone', name: 411104, level: 120003, tab: { sys: '镶嵌' } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
