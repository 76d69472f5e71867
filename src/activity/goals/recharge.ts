import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Gated } from '#ui/rewards/rowgate';

/** A row that pays for recharges; `Recharge_number`: the amount in yuan. */
export interface RechargeRow extends Gated {
  number_1: number;
  Recharge_number: number;
  number_of_times: number;
}

/** The button of such a row, which leads to the recharge screen. */
export const recharge = { go: () => tipsmanager.instance.showRechargeView(), goText: 190052 };
