import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_DESTINY: { id: 3940, prefab: 'prefab/team/layer_destiny', name: 101323, tab: { sys: 101323 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
