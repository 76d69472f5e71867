import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_AWAKE_CONTENT: { id: 3930, prefab: 'prefab/team/layer_geniusawake', name: 101200, tab: { sys: 101200 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
