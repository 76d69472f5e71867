import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  SUMMON: { id: 7000, prefab: 'prefab/summon/summonview', name: '招募', level: 'open_lv_recruit', hides: 'bars', doors: { market: 10 } },
  CAMP_SUMMON: { id: 7100, prefab: 'prefab/summon/campsummonview', name: '将星下凡', level: 'draw_senior_open_level', hides: 'bars', doors: { market: 30 } },
  ITEM_SUMMON: { id: 7300, prefab: 'prefab/summon/itemsummonview', name: '天机阁', level: 'open_lv_item_summon', ruled: true, hides: 'bars', scroll: 1.5, doors: { market: 40 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
