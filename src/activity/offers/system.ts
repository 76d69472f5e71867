import type { Ids, SystemRow } from '#ui/systems/systems';

// biome-ignore format: a row a line
const systems = {
  FIRST_GIFT: { id: 4300, name: '首充礼包' },
  LIMIT_TIME_SHOP: { id: 5000, name: '限时优惠', ruled: true },
  GIFT_BAG: { id: 9400, name: '限时礼包' },
  CHARGE_REBATE: { id: 9500, name: '充值返利' },
} as const satisfies Record<string, SystemRow>;
export default systems;

declare module '#ui/systems/systems' {
  interface Systems extends Ids<typeof systems> {}
}
