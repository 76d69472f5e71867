import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  TRIAL_ROAD: { id: 2200, prefab: 'prefab/trialroad/trialroadview', name: '试炼之路', level: 'open_lv_conditionmap', hides: 'top', itemdes: 401045, doors: { trials: 90 }, window: { land: [9, 50], guests: [['ferryman', 100, -50, 0.58]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
