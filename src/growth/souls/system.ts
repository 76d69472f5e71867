import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ARTIFACT_GNIUS: { id: 1100, prefab: 'prefab/team/funcsview', name: '战魂', level: 'artifact_open_lv', hides: 'bars', icon: 'plate/spark-spirit@5', doors: { training: 110 } },
  PET_ARTIFACT_CONTENT: { id: 3950, prefab: 'prefab/team/layer_artifact', name: 204052, tab: { sys: 204052 } },
  ALTAR_SOULS: { id: 7240, prefab: 'prefab/altar/artifactremove', name: 204052, level: 'artifact_open_lv', tab: { sys: 204052 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
