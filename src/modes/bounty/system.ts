import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  BOUNTY: { id: 5800, prefab: 'prefab/bounty/bountyview', name: '悬赏', level: 'open_lv_bounty', tip: true, itemdes: 401038, doors: { day: 20 }, window: { land: [1, 700], guests: [['imp', 104, -50, 0.9]] } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
