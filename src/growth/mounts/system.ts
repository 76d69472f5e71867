import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  MOUNTS_MAIN_VIEW: { id: 3400, prefab: 'prefab/mounts/mountsview', name: 411301, level: 130006, hides: 'bars', icon: 'plate/horse-head@6', doors: { training: 80 } },
  MOUNTS_LEVELUP_CONTENT: { id: 3410, prefab: 'prefab/mounts/layer_mounts_levelup', name: 411302, tab: { sys: 203643 } },
  MOUNTS_HEART_CONTENT: { id: 3420, prefab: 'prefab/mounts/layer_mounts_heart', name: 411303, level: 130008, tab: { sys: 203643 } },
  MOUNTS_FASHION_CONTENT: { id: 3430, prefab: 'prefab/mounts/layer_mounts_fashion', name: 411304, tab: { sys: 203643 } },
  WING_MAIN_VIEW: { id: 3500, prefab: 'prefab/wing/wingview', name: 411401, level: 130009, hides: 'bars', icon: 'plate/feathered-wing@3', doors: { training: 90 } },
  WING_LEVELUP_CONTENT: { id: 3510, prefab: 'prefab/wing/layer_wing_levelup', name: 411402, tab: { sys: 203643 } },
  WING_FLY_CONTENT: { id: 3520, prefab: 'prefab/wing/layer_wing_fly', name: 411403, level: 130011, tab: { sys: 203643 } },
  WING_FASHION_CONTENT: { id: 3530, prefab: 'prefab/wing/layer_wing_fashion', name: 411404, tab: { sys: 203643 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
