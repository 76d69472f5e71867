import { BEAST_CAGE, BREAK_PILL, CULTIVATION, DIAMOND, EXPERIENCE, GOLD, INSTRUMENT_LOT } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import type { AttributeMap } from '#heroes/power/attributes';
import type { Goods } from '#server/base/role';
import { price } from '#server/base/rules';
import { rows } from '#server/base/tables';

const db = clientdb.instance;

/** Goods from a row's two lists. */
export const pairs = (ids: readonly number[], counts: readonly number[], times = 1) =>
  ids.map((id, i): Goods => [id, times * counts[i]]);

/** What boxes hold, on the average. */
function unpacked([id, count]: Goods): Goods[] {
  const { previewShowIcon = [], previewShowCount = [] } = db.getData('item')![id] ?? {};
  if (!previewShowIcon.length) return [[id, count]];
  return previewShowIcon.map((thing, i) => [thing, (count * previewShowCount[i]) / previewShowIcon.length]);
}

/** How far somebody is. */
interface Stand {
  level: number;
  stage: number;
}

/** One of the hero's ways to grow. */
export interface System {
  /** Takes all steps that can be paid; tells whether there was one. */
  grow(player: Player): boolean;
  /** What it gives by now. */
  attributes(player: Player): AttributeMap;
}

/** A player who pays nothing and spends everything at once: the part that all systems need. */
export class Player {
  level = 1;
  #experience = 0;
  /** The last stage won, counted from 1-1 on. */
  stage = 0;
  day = 0;
  yesterday: Stand = { level: 0, stage: 0 };
  /** Seconds since the first day. */
  now = 0;
  /** Steps that made the hero stronger. */
  steps = 0;
  /** What came from each source, by item, since it was last cleared. */
  income: Record<string, Record<number, number>> = {};
  readonly #things = new Map([
    [GOLD, 10000],
    [DIAMOND, 500],
    [INSTRUMENT_LOT, 10],
    [BEAST_CAGE, 1],
    [BREAK_PILL, 10],
    [CULTIVATION, 500],
  ]);

  /** What missions count, and what of it was done today. */
  readonly #deeds = new Map<number, number>();
  readonly #today = new Map<number, number>();
  /** All that he has done so far. */
  deeds = 0;

  constructor(readonly random: () => number) {}

  count(id: number): number {
    return this.#things.get(id) ?? 0;
  }

  give(id: number, count: number): void {
    if (id === EXPERIENCE) this.#learn(count);
    else if (id) this.#things.set(id, this.count(id) + count);
  }

  /** Gives goods and notes their source for the balance sheet. Boxes are opened. */
  earn(source: string, goods: readonly Goods[]): void {
    this.income[source] ??= {};
    const sum = this.income[source];
    for (const [id, count] of goods.flatMap(unpacked)) {
      this.give(id, count);
      sum[id] = (sum[id] ?? 0) + count;
    }
  }

  /** Takes a price whole, or nothing of it. */
  pay(price: readonly Cost[]): boolean {
    if (price.some(({ itemId, need }) => this.count(itemId) < need)) return false;
    for (const { itemId, need } of price) this.give(itemId, -need);
    return true;
  }

  /** The same for a step of growth, which a type of missions may count. */
  raise(price: readonly Cost[], mission = 0): boolean {
    const isPaid = this.pay(price);
    if (isPaid) this.steps++;
    if (isPaid) this.did(mission);
    return isPaid;
  }

  /** Counts for missions of this type. */
  did(mission: number, times = 1): void {
    this.deeds += times;
    for (const deeds of [this.#deeds, this.#today]) deeds.set(mission, (deeds.get(mission) ?? 0) + times);
  }

  /** How far he is with missions of this type, or how far he has come today. */
  missionValue(type: number, isDaily = false): number {
    if (type === 1005) return this.level;
    if ([1001, 1002].includes(type)) return this.stage;
    return (isDaily ? this.#today : this.#deeds).get(type) ?? 0;
  }

  protected wake(): void {
    this.day++;
    this.#today.clear();
  }

  /** Takes all that is there of something. */
  take(id: number): number {
    const count = Math.floor(this.count(id));
    this.give(id, -count);
    return count;
  }

  /** Whether something has come true since yesterday. */
  isNew(reached: (player: Stand) => boolean): boolean {
    return reached(this) && !reached(this.yesterday);
  }

  /** Whether a row of `systemopen` is reached. */
  opens(system: number): boolean {
    return this.level >= db.getData('systemopen')![system].playerLv;
  }

  happens(tenThousandths: number): boolean {
    return this.random() * 10000 < tenThousandths;
  }

  /** One of several, each as likely as its weight. */
  draw<T>(list: readonly T[], weight: (one: T) => number = () => 1): T {
    let left = this.random() * list.reduce((sum, one) => sum + weight(one), 0);
    const found = list.find((one) => {
      left -= weight(one);
      return left < 0;
    });
    return found ?? list[0];
  }

  #learn(experience: number): void {
    this.#experience += experience;
    for (;;) {
      const next = db.getData('exp')![this.level + 1];
      if (!next || this.#experience < next.Exp) return;
      this.#experience -= next.Exp;
      this.level++;
      const gifts = rows('opengift').filter(({ playerLv }) => playerLv === this.level);
      this.earn('levels', [
        ...price(next, 'awardItem#', 'awardItemNum#'),
        ...gifts.flatMap((gift) => pairs(gift.itemId, gift.itemNum)),
      ]);
    }
  }
}
