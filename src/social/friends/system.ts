import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  FRIEND: { id: 1500, prefab: 'prefab/friend/friendview', name: 420009, level: 'open_lv_friend', tip: true, icon: 'plate/three-friends@2', tabs: [111001, 111052, 111048], doors: { idle: 40 } },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
