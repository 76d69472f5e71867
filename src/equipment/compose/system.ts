import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  COMPOSE_MAIN_VIEW: { id: 3300, prefab: 'prefab/compose/composeview', name: 411201, level: 140001, hides: 'bars', icon: 'plate/gems@5', doors: { training: 70 } },
  COMPOSE_STONE_CONTENT: { id: 3310, prefab: 'prefab/compose/layer_compose_stone', name: 411202, tab: { sys: 203643 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
