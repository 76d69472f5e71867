import { instrument } from '#assets/res/config/balance/curves';
import { INSTRUMENT_ESSENCE, INSTRUMENT_LOT } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { Player, System } from './player';

const db = clientdb.instance;

/** Instruments by star, each with its draws towards the next one. */
export class Instruments implements System {
  readonly #stars = new Map<number, number>();
  readonly #progress = new Map<number, number>();
  #draws = 0;
  /** Draws since the last one of each kind that a draw guarantees. */
  #dry = [0, 0];

  constructor() {
    // A new account owns those of the lowest quality.
    for (const { id, quality } of db.rows('faqi')) if (quality === 3) this.#stars.set(id, 0);
  }

  grow(player: Player): boolean {
    if (!player.opens(210001)) return false;
    while (player.pay([{ itemId: INSTRUMENT_LOT, need: 1 }])) {
      player.did(805);
      this.#add(player, this.#draw(player));
    }
    while (player.pay([{ itemId: INSTRUMENT_ESSENCE, need: instrument.essence[6] }])) this.#add(player, this.#wanted());
    return this.#rise(player);
  }

  /** Raises all that have enough progress, as one press does. */
  #rise(player: Player): boolean {
    const { steps } = player;
    for (const [id, progress] of this.#progress) {
      const star = (this.#stars.get(id) ?? -1) + 1;
      const { costNum } = db.getFaQiStarLv(id, star);
      if (star > instrument.stars || progress < costNum) continue;
      this.#stars.set(id, star);
      this.#progress.set(id, progress - costNum);
      player.steps++;
    }
    const grew = player.steps > steps;
    if (grew) player.did(807);
    return grew;
  }

  #draw(player: Player): number {
    const pool = db.rows('faqidraw').findLast((row) => row.lvTimes <= this.#draws)!;
    this.#draws++;
    const weights = new Map(pool.faqi.map((id, i) => [id, pool.faqiWeight[i]]));
    const limits = [
      [pool.specialTimes1, pool.specialId1],
      [pool.specialTimes2, pool.specialId2],
    ];
    const due = limits.findLast(([times], i) => times && this.#dry[i] + 1 >= times);
    const candidates = due ? pool.faqi.filter((id) => qualityOf(id) === due[1]) : pool.faqi;
    const id = player.draw(candidates, (one) => weights.get(one)!);
    this.#dry = this.#dry.map((dry, i) => (qualityOf(id) >= 5 + i ? 0 : dry + 1));
    return id;
  }

  /** Of those that essence buys the one with the fewest stars. */
  #wanted(): number {
    const ids = db
      .rows('faqi')
      .filter(({ quality }) => quality === 6)
      .map(({ id }) => id);
    const star = (id: number) => this.#stars.get(id) ?? -1;
    return ids.reduce((low, id) => (star(id) < star(low) ? id : low));
  }

  #add(player: Player, id: number): void {
    if (this.#stars.get(id) === instrument.stars) player.give(INSTRUMENT_ESSENCE, db.getData('faqi')![id].invertNum);
    else this.#progress.set(id, (this.#progress.get(id) ?? 0) + 1);
  }

  attributes() {
    const stars = [...this.#stars].map(([id, star]) => db.getFaQiStarLv(id, star));
    const groups = db.rows('faqiguide').flatMap((group) => {
      const members = ([1, 2, 3, 4, 5, 6] as const).map((n) => group[`faqiID${n}`]).filter((id) => id);
      const level = Math.min(...members.map((id) => this.#stars.get(id) ?? -1));
      return level < 0 ? [] : [effectsOf(db.getFaQiGuideLv(group.id, level), 'guideEffectType', 'guideEffectValue')];
    });
    return initAttr(sumByID(...stars.map((row) => effectsOf(row)), ...groups));
  }
}

const qualityOf = (id: number) => db.getData('faqi')![id].quality;
