import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ALTAR: { id: 7200, prefab: 'prefab/altar/altarview', name: 411501, level: 140002, hides: 'bars', scroll: 1 },
  ALTAR_PET_REMOVE: { id: 7201 },
  ALTAR_PET_REBIRTH: { id: 7202 },
  ALTAR_ARTIFACT_REMOVE: { id: 7203 },
  ALTAR_SPECIALEQUIP_REBIRTH: { id: 7205 },
  ALTAR_EQUIP_REMOVE: { id: 7210, prefab: 'prefab/altar/layer_equipremove', name: 411502, tab: { sys: 203668 } },
  ALTAR_OTHER_REMOVE: { id: 7220, prefab: 'prefab/altar/layer_otherremove', name: 411513, tab: { sys: 203668 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
