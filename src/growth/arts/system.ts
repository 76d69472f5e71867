import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  WUXUE: { id: 8000, prefab: 'prefab/wuxue/wuxueview', name: '武学', level: 110001, hides: 'bars', icon: 'plate/spell-book@4', doors: { training: 40 } },
  WUXUE_XINFA: { id: 8010, prefab: 'prefab/wuxue/layer_wuxue_1', name: 427001, tab: { sys: 427001 } },
  WUXUE_GONGFA: { id: 8020, prefab: 'prefab/wuxue/layer_wuxue_2', name: 427002, level: 110003, tab: { sys: 427002 } },
  SHENGONG: { id: 8100, prefab: 'prefab/wuxue/shengongview', name: '神功', level: 110004, hides: 'bars', icon: 'plate/fist@5' },
  SHENGONG_JUEJI: { id: 8110, prefab: 'prefab/wuxue/layer_wuxue_3', name: 427003, level: 110004, tab: { sys: 427003 } },
  SHENGONG_SHENGONG: { id: 8120, prefab: 'prefab/wuxue/layer_wuxue_4', name: 427004, level: 110005, tab: { sys: 427004 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
