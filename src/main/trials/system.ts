import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  HOLY_GENIUS: { id: 410, prefab: 'prefab/holy/holyview', name: '符印培养', level: 'open_lv_holy', icon: 'plate/rune-stone@5' },
  RISK: { id: 900, prefab: 'prefab/risk/riskview', name: '试炼', level: 180010, hall: 'trials', doors: { bar: 50 } },
  EVERYDAY: { id: 910, prefab: 'prefab/risk/everydayview', name: '每日玩法', level: 'open_lv_dailycopy', hides: 'top', hall: 'day', doors: { trials: 110 }, window: { land: [1, 420], guests: [['bun', 52, -46, 0.7], ['ginseng', 116, -50, 0.9]] } },
  ZHENFA: { id: 1000, prefab: 'prefab/zhenfa/zhenfaview', name: '法阵', level: 'open_lv_zhenfa', hides: 'top', icon: 'plate/magic-portal@5', tabs: [205001, 205002, 205003] },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
