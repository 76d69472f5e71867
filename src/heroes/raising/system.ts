import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  PET_GENIUS: { id: 3900, prefab: 'prefab/team/funcsview', name: '武将', hides: 'bars' },
  PET_UPGRADE_CONTENT: { id: 3910, prefab: 'prefab/team/layer_upgrade', name: 101275, tab: { sys: 101275 } },
  PET_GRADE_CONTENT: { id: 3920, prefab: 'prefab/team/layer_grade', name: 101225, tab: { sys: 101225 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
