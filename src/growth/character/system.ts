import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TEAM: { id: 500, prefab: 'prefab/team/teamview_new', name: '阵容', hall: 'training', doors: { bar: 20 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
