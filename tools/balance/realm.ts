import { refining } from '#assets/res/config/balance/curves';
import { BREAK_PILL, REMAINS, THUNDER_CHARM } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { costs } from '#data/tools/costs';
import { growthMaps } from '#heroes/hero/petgrowth';
import { addAttr, initAttr } from '#heroes/power/attributes';
import type { Growth } from '#net/link/protocol';
import type { Player, System } from './player';

const db = clientdb.instance;

const newBody = (bodyId: number): Growth['body'] => ({
  bodyId,
  point: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
  willPower: 0,
  curpercent: refining.chance(bodyId),
});

/** What a new account's hero has. */
export const newGrowth = (): Growth => ({ level: 3, curpercent: 15, breakLv: 0, throughLv: 0, body: newBody(1) });

/** Steps, breakthroughs, tribulations. */
export class Realm implements System {
  #help = 0;
  #waitsUntil = 0;

  constructor(readonly hero: Growth) {}

  grow(player: Player): boolean {
    let grew = false;
    while (this.#step(player)) grew = true;
    // Pills beyond the next eight breakthroughs go to the altar.
    const [next] = costs(db.getBreakCfgByLv(this.hero.breakLv + 1), 'costId#', 'costNum#', 1);
    const spare = Math.max(0, player.count(BREAK_PILL) - 8 * (next?.need ?? 0) - 20);
    player.give(BREAK_PILL, -spare);
    player.give(REMAINS, 2 * spare);
    return grew;
  }

  #step(player: Player): boolean {
    const { hero } = this;
    const row = db.getPetLvInfoByLv(hero.level)!;
    const next = db.getPetLvInfoByLv(hero.level + 1);
    if (hero.curpercent < row.times) {
      if (!player.raise(costs(row, 'costId#', 'costNum#', 2), 3002)) return false;
      hero.curpercent++;
    } else if (!next) return false;
    else if (hero.breakLv < next.condition1) {
      if (!player.raise(costs(db.getBreakCfgByLv(hero.breakLv + 1), 'costId#', 'costNum#', 2), 3002)) return false;
      hero.breakLv++;
    } else if (hero.throughLv < next.condition2) {
      if (player.now < this.#waitsUntil) return false;
      this.#try(player);
    } else {
      hero.level++;
      hero.curpercent = 0;
    }
    return true;
  }

  #try(player: Player): void {
    const row = db.getThoughInfoByLv(this.hero.throughLv + 1)!;
    player.did(3002);
    const charm = player.pay([{ itemId: THUNDER_CHARM, need: 1 }]) ? row.successPer[0] : 0;
    if (player.happens(row.Per + this.#help + charm)) {
      this.hero.throughLv++;
      this.#help = 0;
      player.steps++;
    } else {
      this.#help += row.extraPer;
      this.#waitsUntil = player.now + row.recoveryTime;
    }
  }

  attributes() {
    const { praseLvAttr, breakLvAttr, thoughLvAttr } = growthMaps;
    return [praseLvAttr, breakLvAttr, thoughLvAttr].reduce((sum, map) => addAttr(sum, map(this.hero)), initAttr());
  }
}

/** The body: slots to fill, then a quench. */
export class Refining implements System {
  constructor(readonly hero: Growth) {}

  grow(player: Player): boolean {
    if (!player.opens(100003)) return false;
    let grew = false;
    while (this.#fill(player) || this.#quench(player)) grew = true;
    return grew;
  }

  /** A raise of each slot that isn't full. */
  #fill(player: Player): boolean {
    const { bodyId, point } = this.hero.body;
    const raised = Object.values(db.getPointByLv(bodyId)!).filter(
      ({ slotType, times, costId, costNum }) =>
        point[slotType] < times && player.raise([{ itemId: costId, need: costNum }], 3003),
    );
    for (const { slotType } of raised) point[slotType]++;
    return raised.length > 0;
  }

  #quench(player: Player): boolean {
    const { body, level } = this.hero;
    const row = db.getBodyCfgByLv(body.bodyId)!;
    const isFull = Object.values(db.getPointByLv(body.bodyId)!).every(
      (slot) => body.point[slot.slotType] >= slot.times,
    );
    if (!isFull || !db.getBodyCfgByLv(body.bodyId + 1) || level < row.condition) return false;
    if (!player.raise(costs(row, 'costId#', 'costNum#', 2))) return false;
    if (body.willPower >= row.willPower || player.happens(body.curpercent)) this.hero.body = newBody(body.bodyId + 1);
    else {
      body.willPower += refining.will;
      body.curpercent += refining.retry;
    }
    return true;
  }

  attributes() {
    return addAttr(growthMaps.bodyLvAttr(this.hero), growthMaps.bodyPointAttr(this.hero));
  }
}
