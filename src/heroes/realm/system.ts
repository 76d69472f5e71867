import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_LEVELUP_CONTENT: { id: 3210, prefab: 'prefab/actor/contentlevelup', name: 410000, tab: { sys: 410000 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
