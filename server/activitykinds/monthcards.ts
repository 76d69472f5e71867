// Cards that pay for thirty days: the first yuan fill the small one, the next the large one.
import { dayOf } from '#data/tools/calendar';
import { Belongings } from '#server/base/belongings';
import type { Role } from '#server/base/role';
import { demand } from '#server/base/rules';

export const CARDS = {
  1: { cost: 30, daily: 10 },
  2: { cost: 98, daily: 32 },
} as const;
export const CARD_DAYS = 30;

interface Card {
  /** Yuan that count for it, and since when it pays. */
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

export function fillCards(role: Role, yuan: number): void {
  let left = yuan;
  for (const [id, { cost }] of Object.entries(CARDS)) {
    const { total } = monthCards.get(role, Number(id));
    const part = Math.min(left, cost - total);
    left -= part;
    if (part <= 0) continue;
    const actDay = total + part >= cost ? role.world.now() : 0;
    monthCards.change(role, Number(id), { total: total + part, actDay });
  }
}

/** A card that has paid for thirty days can be filled again. */
export function endCards(role: Role): void {
  const today = dayOf(role.world.now());
  for (const [id, { actDay }] of Object.entries(monthCards.of(role))) {
    if (actDay && today >= dayOf(actDay) + CARD_DAYS) monthCards.change(role, Number(id), fresh());
  }
}

export function takeFromCard(role: Role, id: keyof typeof CARDS): void {
  const { actDay, useDay } = monthCards.get(role, id, 'activity_mcard_not_exist');
  demand(actDay, 'activity_mcard_not_exist');
  demand(!useDay || dayOf(useDay) < dayOf(role.world.now()), 'activity_mcard_dup');
  monthCards.change(role, id, { useDay: role.world.now() });
}
