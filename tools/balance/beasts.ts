import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { costs } from '#data/tools/costs';
import { type AttributesByID, effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import { dropsOf } from './drops';
import type { Player, System } from './player';

const db = clientdb.instance;
const CAGE = 41001;

interface Beast {
  row: Row<'animalinfo'>;
  level: number;
  star: number;
  stage: number;
  points: number[];
}

/** Caught by fragments, then raised in level, star and soul. */
export class Beasts implements System {
  readonly #beasts: Beast[] = db
    .rows('animalinfo')
    .map((row) => ({ row, level: 0, star: 0, stage: 1, points: [0, 0, 0, 0, 0] }));
  #catches = 0;

  grow(player: Player): boolean {
    if (!player.opens(130001)) return false;
    while (player.pay([{ itemId: CAGE, need: 1 }])) this.catch(player);
    for (const beast of this.#beasts) {
      const { picesId, piecesNum } = beast.row;
      if (!beast.level && player.raise([{ itemId: picesId, need: piecesNum }])) beast.level = 1;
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

  catch(player: Player): void {
    this.#catches++;
    const special = this.#catches % Number(db.getCtrlCfgValueByName('animal_med_time')) === 0;
    const drops = dropsOf(Number(db.getCtrlCfgValueByName(special ? 'animal_med_rewardID' : 'animal_common_rewardID')));
    const { id, count } = player.draw(drops, ({ weight }) => weight);
    player.give(id, count);
  }

  get #tame() {
    return this.#beasts.filter(({ level }) => level);
  }

  /** The lowest of those that can still learn. */
  readonly #feed = (player: Player): boolean => {
    const next = this.#tame
      .filter(({ row, star, level }) => level < db.getAnlStarById(row.ID, star)!.lvLimit)
      .sort((a, b) => a.level - b.level)[0];
    if (!next || !player.raise(costs(db.getAnlLvCfgByLv(next.level + 1), 'costId#', 'costNum#', 2))) return false;
    next.level++;
    return true;
  };

  readonly #star = (player: Player): boolean => {
    const next = this.#tame.find(({ row, star }) => {
      const cost = db.getAnlStarById(row.ID, star + 1)?.costNum;
      return cost && player.raise([{ itemId: row.picesId, need: cost }]);
    });
    if (next) next.star++;
    return !!next;
  };

  /** The noblest first, a raise of each point that isn't full. */
  readonly #soul = (player: Player): boolean => {
    for (const beast of this.#tame.toSorted((a, b) => b.row.quality - a.row.quality)) {
      const row = db.getAnlSoulById(beast.row.ID, beast.stage)!;
      if (!db.getAnlSoulById(beast.row.ID, beast.stage + 1)) continue;
      const prices = costs(row, 'CostId#', 'CostNum#', 5);
      const raised = beast.points.map((count, i) => count < row.times && player.raise([prices[i]]));
      beast.points = beast.points.map((count, i) => count + Number(raised[i]));
      if (beast.points.every((count) => count >= row.times)) {
        beast.stage++;
        beast.points = [0, 0, 0, 0, 0];
      }
      if (raised.includes(true)) return true;
    }
    return false;
  };

  attributes() {
    return initAttr(sumByID(...this.#tame.flatMap(partsOf)));
  }
}

function partsOf({ row, level, star, stage, points }: Beast): AttributesByID[] {
  const stars = Array.from({ length: star + 1 }, (_, at) => effectsOf(db.getAnlStarById(row.ID, at)));
  const souls = Array.from({ length: stage }, (_, at) => {
    const soul = db.getAnlSoulById(row.ID, at + 1)!;
    const times = at + 1 < stage ? points.map(() => soul.times) : points;
    return times.map((count, point) => {
      const k = (point + 1) as 1;
      return { [soul[`effectType${k}`]]: count * soul[`effectValue${k}`] };
    });
  });
  return [{ [row.effectType]: row.effectValueBase + (level - 1) * row.effectValueGrow }, ...stars, ...souls.flat()];
}
