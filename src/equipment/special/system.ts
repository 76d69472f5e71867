import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  SPECIAL_EQUIP: { id: 2700, prefab: 'prefab/specialequip/specialequipview', name: '问心剑', level: 'open_lv_specialequip', hides: 'bars' },
  SPECIAL_EQUIP_INFO: { id: 2710, prefab: 'prefab/specialequip/layer_specialequipinfo', name: 400301, tab: { sys: 400301 } },
  SPECIAL_EQUIP_UPGRADE: { id: 2720, prefab: 'prefab/specialequip/layer_specialequipupgrade', name: 400302, tab: { sys: 400302 } },
  SPECIAL_EQUIP_STAR: { id: 2730, prefab: 'prefab/specialequip/layer_specialequipstar', name: 400303, tab: { sys: 400303 } },
  SPECIAL_EQUIP_REBIRTH: { id: 2740, prefab: 'prefab/specialequip/specialequiprebirth', name: 400328, tab: { sys: 400328 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
