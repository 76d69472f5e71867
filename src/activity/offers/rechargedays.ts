import type { RechargeRow } from '#activity/goals/recharge';
import type { RechargeDaysRecord } from '#net/link/protocol';

export interface RechargeDaysRow extends RechargeRow {
  day_num: number;
  optional?: number;
}

/** Progress of a row for recharges on several days. If it pays several times, it asks for more a day each time. */
export function rechargeDays({ topup = {}, received = {} }: Partial<RechargeDaysRecord>, row: RechargeDaysRow) {
  const times = received[row.day_num] ?? 0;
  const asked = row.Recharge_number * Math.min(times + 1, row.number_of_times);
  const days = Object.values(topup).filter((amount) => amount >= asked).length;
  return { asked, days, taken: times >= row.number_of_times };
}
