import { clientdb } from '#data/tables/clientdb';
import { effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { Player, System } from './player';

const db = clientdb.instance;

const kinds = {
  mounts: {
    opens: 130006,
    pointsOpen: 130008,
    levels: 'mountslv',
    points: 'mountsheart',
    missions: [3201, 3202],
  },
  wing: {
    opens: 130009,
    pointsOpen: 130011,
    levels: 'winglv',
    points: 'wingfly',
    missions: [3203, 3204],
  },
} as const;

/** Stage 1 of a point. */
const STAGE = 1000;

/** A mount or wings: a level and five points. */
export class Ride implements System {
  #level = 1;
  readonly #points = [STAGE, STAGE, STAGE, STAGE, STAGE];

  constructor(readonly kind: keyof typeof kinds) {}

  grow(player: Player): boolean {
    const { opens, pointsOpen, levels, missions } = kinds[this.kind];
    if (!player.opens(opens)) return false;
    let grew = false;
    const most = player.level * Number(db.getCtrlCfgValueByName(`${this.kind}_lv_limit`));
    while (this.#level < most && player.raise(db.getRideLevelCost(levels, this.#level), missions[0])) {
      this.#level++;
      grew = true;
    }
    while (player.opens(pointsOpen) && this.#raisePoint(player)) grew = true;
    return grew;
  }

  /** The first point never passes the others. */
  #raisePoint(player: Player): boolean {
    const [first, ...others] = this.#points;
    const lowest = Math.min(...others);
    const index = first < lowest ? 0 : 1 + others.indexOf(lowest);
    const { points, missions } = kinds[this.kind];
    const price = db.getRidePointCost(points, index, this.#points[index]);
    if (!price.length || !player.raise(price, missions[1])) return false;
    this.#points[index]++;
    return true;
  }

  attributes(player: Player) {
    const { opens, levels, points } = kinds[this.kind];
    if (!player.opens(opens)) return initAttr();
    const setting = (name: 'Type' | 'Value') => Number(db.getCtrlCfgValueByName(`${this.kind}_effect${name}_start`));
    const start = { [setting('Type')]: setting('Value') };
    const rows = this.#points.map((code, i) => db.getData(points)![i + 1][1][code]);
    return initAttr(sumByID(start, ...[db.getData(levels)![this.#level], ...rows].map((row) => effectsOf(row))));
  }
}
