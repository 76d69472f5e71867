// Cards that pay a reward a day for thirty days, once enough was recharged.
import { DIAMOND } from '#data/goods';
import { DAY, dayOf } from '#data/tools/calendar';
import { sendLeft } from '#server/activitykinds/goals';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand } from '#server/base/rules';

export const CARDS = {
  1: { cost: 30, daily: 10 },
  2: { cost: 98, daily: 32 },
} as const;
export const CARD_DAYS = 30;

interface Card {
  /** Yuan recharged for it, and when it began to pay. */
  total: number;
  actDay: number;
  /** When it paid last. */
  useDay: number;
}

const fresh = (): Card => ({ total: 0, actDay: 0, useDay: 0 });

export const monthCards: Belongings<Card> = new Belongings<Card>(
  () => ({ 1: fresh(), 2: fresh() }),
  (role) => role.push('ActivityDaily', 'onUpdateDailyDB', { monthDB: monthCards.of(role) }),
);

/** Past days, from 1 to 30, whose reward wasn't claimed. `begun`: when the first day was; `claimed`: the last claim. */
export function missedDays({ world }: Role, begun: number, claimed: number): number[] {
  const first = dayOf(begun);
  const days = Array.from({ length: Math.min(dayOf(world.now()) - first, CARD_DAYS) }, (_, i) => i + 1);
  return days.filter((day) => !claimed || first + day > dayOf(claimed) + 1);
}

/** Each recharge counts for all cards that don't pay yet. */
export function fillCard(role: Role, id: keyof typeof CARDS, yuan: number): void {
  const { total, actDay } = monthCards.get(role, id);
  if (actDay) return;
  const sum = total + yuan;
  monthCards.change(role, id, { total: sum, actDay: sum >= CARDS[id].cost ? role.world.now() : 0 });
}

/** Days that nobody has claimed come by letter. A card that has paid for thirty days can be filled again. */
export function closeCardDays(role: Role, id: keyof typeof CARDS, name: string): void {
  const { actDay, useDay } = monthCards.get(role, id);
  if (!actDay) return;
  const missed = missedDays(role, actDay, useDay).length;
  const now = role.world.now();
  if (dayOf(now) >= dayOf(actDay) + CARD_DAYS) monthCards.change(role, id, fresh());
  else if (missed) monthCards.change(role, id, { useDay: now - DAY });
  if (missed) sendLeft(role, name, [[DIAMOND, missed * CARDS[id].daily]]);
}

export function takeFromCard(role: Role, id: keyof typeof CARDS): void {
  const { actDay, useDay } = monthCards.get(role, id, 'activity_mcard_not_exist');
  demand(actDay, 'activity_mcard_not_exist');
  demand(!useDay || dayOf(useDay) < dayOf(role.world.now()), 'activity_mcard_dup');
  monthCards.change(role, id, { useDay: role.world.now() });
}
