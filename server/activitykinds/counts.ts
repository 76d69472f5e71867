// Counts that several activities share: `goals({ control, cases, ...ofDays })`.
import { deeds } from '#server/activitykinds/deeds';
import type { Goals } from '#server/activitykinds/goals';

/** Yuan that were recharged; each row needs its `Recharge_number`. */
export const ofRecharges = {
  fresh: () => ({ accu: 0, awardNum: {} }),
  paid: (role, id, yuan) => deeds.change(role, id, { accu: deeds.get(role, id).accu + yuan }),
  claim: 'takeTopupAccuAward',
  isReached: ({ accu }, { Recharge_number: amount }) => accu >= amount,
} satisfies Partial<Goals>;

/** Days on which the player came; each has its row. */
export const ofDays = {
  fresh: () => ({ day: 0, take: [] }),
  newDay: (role, id) => deeds.change(role, id, { day: deeds.get(role, id).day + 1 }),
  claim: 'takeLoginGift',
  isReached: ({ day }, { number_1: number }) => day >= number,
  isTaken: ({ take }, { number_1: number }) => take.includes(number),
  take: ({ take }, { number_1: number }) => ({ take: [...take, number] }),
} satisfies Partial<Goals>;
