import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_REFININGUP_CONTENT: { id: 3220, prefab: 'prefab/actor/contentrefiningup', name: 410001, level: 100003, tab: { sys: 410001 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
