import { BEAST_CAGE } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { costs } from '#data/tools/costs';
import { animaldata } from '#growth/beasts/animaldata';
import { addAttr, initAttr } from '#heroes/power/attributes';
import type { AnimalRecord } from '#net/link/protocol';
import { dropsOf } from './drops';
import type { Player, System } from './player';

const db = clientdb.instance;

const EMPTY = [0, 0, 0, 0, 0];
const change = (beast: animaldata, changes: Partial<AnimalRecord>) => beast.setData({ ...beast.getData(), ...changes });

/** Caught by fragments, then raised in level, star and soul. */
export class Beasts implements System {
  readonly #beasts = db.rows('animalinfo').map(({ ID }) => new animaldata(ID));
  #catches = 0;

  grow(player: Player): boolean {
    if (!player.opens(130001)) return false;
    while (player.pay([{ itemId: BEAST_CAGE, need: 1 }])) this.#catch(player);
    for (const beast of this.#beasts) {
      const price = { itemId: beast.picesId, need: beast.getBase().piecesNum };
      if (!beast.isActive && player.raise([price])) change(beast, { level: 1, soulLevel: 1 });
    }
    const ways = [
      { opens: true, raise: this.#feed },
      { opens: player.opens(130005), raise: this.#star },
      { opens: player.opens(130004), raise: this.#soul },
    ];
    let grew = false;
    for (const { opens, raise } of ways) while (opens && raise(player)) grew = true;
    return grew;
  }

  #catch(player: Player): void {
    this.#catches++;
    player.did(806);
    if (this.#catches === 1) {
      const first = player.draw(this.#beasts.filter(({ quality }) => quality === 4));
      player.give(first.picesId, first.getBase().piecesNum);
      return;
    }
    const special = this.#catches % Number(db.getCtrlCfgValueByName('animal_med_time')) === 0;
    const drops = dropsOf(Number(db.getCtrlCfgValueByName(special ? 'animal_med_rewardID' : 'animal_common_rewardID')));
    const { id, count } = player.draw(drops, ({ weight }) => weight);
    player.give(id, count);
  }

  get #tame() {
    return this.#beasts.filter((beast) => beast.isActive);
  }

  /** Raises the lowest beast that can still learn. */
  readonly #feed = (player: Player): boolean => {
    const next = this.#tame.filter((beast) => beast.level < beast.starMaxLv).sort((a, b) => a.level - b.level)[0];
    if (!next || !player.raise(costs(db.getAnlLvCfgByLv(next.level + 1), 'costId#', 'costNum#', 2), 808)) return false;
    change(next, { level: next.level + 1 });
    return true;
  };

  readonly #star = (player: Player): boolean => {
    const next = this.#tame.find(({ baseID, picesId, star }) => {
      const cost = db.getAnlStarById(baseID, star + 1)?.costNum;
      return cost && player.raise([{ itemId: picesId, need: cost }]);
    });
    if (next) change(next, { star: next.star + 1 });
    return !!next;
  };

  /** Raises each point that isn't full, of the beast with the highest quality first. */
  readonly #soul = (player: Player): boolean => {
    for (const beast of [...this.#tame].sort((a, b) => b.quality - a.quality)) {
      const { baseID, soulLevel, soulLevelPoint } = beast;
      const row = db.getAnlSoulById(baseID, soulLevel)!;
      if (!db.getAnlSoulById(baseID, soulLevel + 1)) continue;
      const prices = costs(row, 'CostId#', 'CostNum#', 5);
      const raised = soulLevelPoint.map((count, i) => count < row.times && player.raise([prices[i]]));
      const elements = soulLevelPoint.map((count, i) => count + Number(raised[i]));
      const isFull = elements.every((count) => count >= row.times);
      change(beast, isFull ? { soulLevel: soulLevel + 1, elements: EMPTY } : { elements });
      if (raised.includes(true)) return true;
    }
    return false;
  };

  attributes() {
    return this.#tame.map((beast) => beast.attr).reduce(addAttr, initAttr());
  }
}
