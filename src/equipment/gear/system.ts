import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  EQUIP_LIST: { id: 3000, prefab: 'prefab/equip/equiplist', name: '装备列表', hides: 'top', icon: 'plate/breastplate@5' },
  EQUIP_GENIUS: { id: 3100, prefab: 'prefab/equip/equipview', name: 411100, level: 'open_lv_equip_upgrade', hides: 'bars', icon: 'plate/broadsword@3', doors: { training: 30 } },
  EQUIP_INFO: { id: 3110, prefab: 'prefab/equip/layer_equipinfo', name: 411101, level: 'open_lv_equip_upgrade' },
  EQUIP_LEVELUP_CONTENT: { id: 3120, prefab: 'prefab/equip/layer_strong', name: 411102, level: 'open_lv_equip_upgrade', tab: { sys: 203643 } },
  EQUIP_PURIFY_CONTENT: { id: 3130, prefab: 'prefab/equip/layer_purify', name: 411103, level: 120002, tab: { sys: 203644 } },
  EQUIP_SOUL_CONTENT: { id: 3150, prefab: 'prefab/equip/layer_soul', name: 411134, level: 120004, tab: { sys: '铸魂' } },
  EQUIP_RISESTAR_CONTENT: { id: 3160, prefab: 'prefab/equip/layer_risestar', name: 411105, level: 120005, tab: { sys: 203645 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
