import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Gated } from '#ui/rewards/rowgate';

/** A row that pays for recharges; `Recharge_number`: of so many yuan. */
export interface RechargeRow extends Gated {
  number_1: number;
  Recharge_number: number;
  number_of_times: number;
}

/** The way of a row of recharges to its goal. */
export const recharge = { go: () => tipsmanager.instance.showRechargeView(), goText: 190052 };
