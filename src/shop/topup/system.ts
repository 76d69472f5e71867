import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  RECHARGE: { id: 9900, prefab: 'prefab/recharge/rechargeview', name: '充值', hides: 'bars', icon: 'plate/cut-diamond@5' },
  RECHARGE_TIERS: { id: 9910, prefab: 'prefab/recharge/layer_recharge', name: 200098 },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
