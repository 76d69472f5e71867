import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  ZHENFA_COPY: { id: 1400, prefab: 'prefab/zhenfacopy/zhenfacopyview', name: '五虎上将', level: 'open_lv_zhenfa_mapdata', hides: 'top', itemdes: 401046, doors: { trials: 130 }, window: { land: [5, 190], guests: [['general', 96, -50, 0.56]] } },
  ZHENFA_COPY_STAGE: { id: 1410, prefab: 'prefab/zhenfacopy/zhenfacopystageview', name: '五虎将', level: 'open_lv_zhenfa_mapdata', hides: 'top' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
