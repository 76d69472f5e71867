import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  MINIGAME_PATA_MAIN: { id: 6610, prefab: 'prefab/pata/patamain', name: '登塔奇谋', level: 'open_lv_pata', hides: 'top', doors: { trials: 150 }, window: { land: [8, 500], guests: [['mask', 104, -50, 0.9]] } },
  MINIGAME_PATA_BATTLE: { id: 6620, prefab: 'prefab/pata/patabattle', name: '登塔奇谋', level: 'open_lv_pata', hides: 'bars' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
