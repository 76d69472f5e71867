import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import type { AttributeMap } from '#heroes/power/attributes';
import { rows } from '#server/tables';

const db = clientdb.instance;

export const GOLD = 43001;
export const DIAMOND = 43002;
const EXPERIENCE = 43101;

/** One of the hero's ways to grow. */
export interface System {
  /** Takes all steps that can be paid; tells whether there was one. */
  grow(player: Player): boolean;
  /** What it gives by now. */
  attributes(player: Player): AttributeMap;
}

/** Somebody who plays for free and spends everything at once: what belongs to all systems alike. */
export class Player {
  level = 1;
  #experience = 0;
  /** The last stage won, counted from 1-1 on. */
  stage = 0;
  day = 0;
  /** Seconds since the first day. */
  now = 0;
  /** Steps that made the hero stronger. */
  steps = 0;
  readonly #things = new Map([
    [GOLD, 10000],
    [DIAMOND, 500],
    [41005, 10],
    [41001, 1],
    [40002, 10],
    [43201, 500],
  ]);

  constructor(readonly random: () => number) {}

  count(id: number): number {
    return this.#things.get(id) ?? 0;
  }

  give(id: number, count: number): void {
    if (id === EXPERIENCE) this.#learn(count);
    else if (id) this.#things.set(id, this.count(id) + count);
  }

  giveAll(ids: readonly number[], counts: readonly number[], times = 1): void {
    ids.forEach((id, i) => {
      this.give(id, counts[i] * times);
    });
  }

  /** Takes a price whole, or nothing of it. */
  pay(price: readonly Cost[]): boolean {
    if (price.some(({ itemId, need }) => this.count(itemId) < need)) return false;
    for (const { itemId, need } of price) this.give(itemId, -need);
    return true;
  }

  /** The same for a step of growth. */
  raise(price: readonly Cost[]): boolean {
    const isPaid = this.pay(price);
    if (isPaid) this.steps++;
    return isPaid;
  }

  /** Takes all that is there of something. */
  take(id: number): number {
    const count = Math.floor(this.count(id));
    this.give(id, -count);
    return count;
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
      for (const i of [1, 2, 3, 4] as const) this.give(next[`awardItem${i}`], next[`awardItemNum${i}`]);
      for (const gift of rows('opengift')) {
        if (gift.playerLv === this.level) this.giveAll(gift.itemId, gift.itemNum);
      }
    }
  }
}
