import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  CRUIS: { id: 6200, prefab: 'prefab/cruise/cruiseview', name: '城池巡视', level: 'open_lv_cruise', hides: 'top', itemdes: 401042, music: 'cruise', doors: { day: 30, trials: 70 }, window: { land: [1, 30], guests: [['peddler', 92, -52, 0.94]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
