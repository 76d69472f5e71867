import {
  BEAST_CAGE,
  CHEST_KEY,
  CLOTH,
  INSTRUMENT_LOT,
  LOTUS,
  SMALL_STAMINA_PILL,
  SOUL_STONE,
  THUNDER_CHARM,
} from '#data/goods';
import fashion from '../fashion.json';
import item from '../item.json';
import { rowsOf } from './table';

interface Goods {
  id: number;
  count: number;
  diamonds: number;
  /** How often it can be bought in a day; goods without it can only be bought once. */
  daily?: number;
  level?: number;
}

/** Fashions of a quality: all at the same price, the first at this level, each further one six levels later. */
const fashions = (quality: number, diamonds: number, level: number): Goods[] =>
  rowsOf('fashion', fashion)
    .filter((one) => one.quality === quality && one.costItem)
    .map(({ costItem }, i) => ({ id: costItem, count: 1, diamonds, level: level + 6 * i }));

/** What the diamond shop sells. */
export const diamondGoods: Goods[] = [
  { id: SMALL_STAMINA_PILL, count: 1, diamonds: 50, daily: 6 },
  { id: CHEST_KEY, count: 1, diamonds: 120, daily: 10 },
  { id: INSTRUMENT_LOT, count: 1, diamonds: 90, daily: 20 },
  { id: BEAST_CAGE, count: 1, diamonds: 120, daily: 5, level: 6 },
  { id: CLOTH, count: 60, diamonds: 90, daily: 5, level: 13 },
  { id: THUNDER_CHARM, count: 1, diamonds: 100, daily: 2 },
  { id: SOUL_STONE, count: 40, diamonds: 90, daily: 5, level: 26 },
  ...fashions(4, 300, 20),
  ...fashions(5, 600, 50),
  { id: LOTUS, count: 1, diamonds: 30, daily: 10, level: 14 },
  ...fashions(6, 1200, 80),
  ...fashions(7, 2400, 110),
];

const names = new Map(rowsOf('item', item).map((one) => [one.ID, one]));
export const itemRow = (id: number) => names.get(id)!;
