import { ask } from '#data/ask';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { faqimanager } from '#growth/instruments/faqimanager';
import type { Pool } from '#growth/instruments/pool';
import { Server } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { canPay } from '#ui/growth/spend';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { showAfterBattle } from '#ui/views/showatrest';

const instruments = faqimanager.instance;
const CARD_POOL = -1;

/** How many can be drawn at once; prices stand in the same order. */
export const TIMES = [1, 10, 30] as const;

/** The card pool, and those of running activities. */
export const pools = (): Pool[] => [
  { activity: CARD_POOL, name: '法器池', ...clientdb.instance.getFaQiDrawCfg(instruments.cardPoolLv) } as Pool,
  ...instruments.limitedPools(),
];
export const isCardPool = ({ activity }: Pool) => activity === CARD_POOL;

/** Why the pool is locked: an activity's pool needs a certain level of the card pool. Empty: it is open. */
export function lockOf(pool: Pool): string {
  const { cardPoolLv, limitedLevel } = instruments;
  return isCardPool(pool) || cardPoolLv >= limitedLevel ? '' : text(433019, limitedLevel);
}

/** Tickets if there are enough of them, else the pool's other item; undefined: the pool has no draw of so many. */
export function priceOf(pool: Pool, times: number): Cost | undefined {
  const at = (TIMES as readonly number[]).indexOf(times);
  const [tickets, items] = [
    { itemId: pool.ticketId, need: pool.ticketNum?.[at] ?? 0 },
    { itemId: pool.itemId, need: pool.itemNum?.[at] ?? 0 },
  ].map((cost) => (cost.itemId > 0 && cost.need > 0 ? cost : undefined));
  if (!tickets || !items) return tickets ?? items;
  return countOf(tickets.itemId) >= tickets.need ? tickets : { ...items, insteadOf: tickets.itemId };
}

/** The next single draw is free. */
export const isFree = ({ freeTime }: Pool): boolean => freeTime > 0 && ask.serverTime() > instruments.nextFreeTime;

export function costsOf(pool: Pool, times: number, price = priceOf(pool, times)): Cost[] {
  return !price || (times === 1 && isFree(pool)) ? [] : [price];
}

interface Asked {
  pool: Pool;
  price: Cost;
  /** The card pool's level before the first of several draws in a row. */
  level: number;
}
/** The last request; the answer doesn't name its pool and price. */
let asked: Asked | undefined;
onRoleEnd(() => {
  asked = undefined;
});

/** Sends the request. If the pool is locked or the player can't pay, he is told so and nothing is sent. */
export function draw(pool: Pool, times: number, price = priceOf(pool, times)): boolean {
  const lock = lockOf(pool);
  if (lock) tipsmanager.instance.refuse(lock);
  if (lock || !price || !canPay(costsOf(pool, times, price))) return false;
  asked = { pool, price, level: asked?.level ?? instruments.cardPoolLv };
  return Server.Faqi.gachaPull(pool.activity, times);
}

/** Shows the results on any screen, but never during a battle; then the card pool's new level, if it rose. */
export function showResults({ dropData, times }: Messages['Faqi']['onGachaPull']['data']): void {
  const answered = asked;
  const { pool = pools()[0], price = priceOf(pool, times) } = answered ?? {};
  const hideCallFun = () => {
    // The player has drawn again; the new level is shown after those results.
    if (asked !== answered) return;
    if (instruments.cardPoolLv > (asked?.level ?? instruments.cardPoolLv)) tipsmanager.instance.showCardPoolLv();
    asked = undefined;
  };
  const params = { dropData, times, pool, price, hideCallFun };
  showAfterBattle(() => tipsmanager.instance.showTip('prefab/faqi/faqidroptips', params));
}
