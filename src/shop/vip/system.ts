import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  RECHARGE_VIP: { id: 9920, prefab: 'prefab/recharge/layer_vip', name: 203956 },
  RECHARGE_CARD: { id: 9940, prefab: 'prefab/recharge/layer_privilege', name: 204031 },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
