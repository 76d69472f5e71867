import { tipsmanager } from '#ui/popups/tipsmanager';

/** The way of a row of recharges to its goal. */
export const recharge = { go: () => tipsmanager.instance.showRechargeView(), goText: 190052 };
