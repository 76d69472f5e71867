import type { Fields } from '#activity/running/kinds';

/** How far a row of recharges on several days is. It may pay several times: each time it asks for so much more a day. */
export function rechargeDays({ topup = {}, received = {} }: Fields, row: Fields) {
  const times = received[row.day_num] ?? 0;
  const asked = row.Recharge_number * Math.min(times + 1, row.number_of_times);
  const days = Object.values<number>(topup).filter((amount) => amount >= asked).length;
  return { asked, days, taken: times >= row.number_of_times };
}
