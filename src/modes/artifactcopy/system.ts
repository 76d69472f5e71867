import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARTIFACT_COPY: { id: 1110, prefab: 'prefab/artifact/artifactcopyview', name: '战魂秘境', level: 'artifact_map_open_lv', hides: 'top', itemdes: 401044, doors: { trials: 120 }, window: { land: [7, 110], guests: [['tortoise', 92, -48, 0.5]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
