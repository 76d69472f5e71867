import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TEAM_LINEUP: { id: 510, prefab: 'prefab/team/teamview', name: '同行', level: 'open_lv_recruit', hides: 'bars' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
