import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  EXPEDITION: { id: 1300, prefab: 'prefab/expedition/expeditionview', name: '过关斩将', level: 'open_lv_expedition', hides: 'top', itemdes: 401041, music: 'expedition', doors: { trials: 60 }, window: { land: [3, 130], guests: [['wolf', 104, -52, 0.9]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
