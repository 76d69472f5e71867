import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  AWARD_CENTER: { id: 2600, prefab: 'prefab/awardcenter/awardcentertip', name: 420007, tip: true, icon: 'plate/envelope@3', doors: { idle: 20 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
