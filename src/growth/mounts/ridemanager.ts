import type { FASHION_TYPE } from '#data/commondefine';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Cost } from '#data/tools/costs';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { type AttributeMap, type AttributesByID, effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import { differenceOf, type GrowthStep } from '#heroes/power/growths';
import type { RideRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

const db = clientdb.instance;
const systems = systemmanager.instance;

/** The first level of a point. The thousands are its stage, the rest its level in that stage. */
export const START = 1000;

/** What mounts and wings differ in. */
export interface RideKind {
  system: number;
  fashion: FASHION_TYPE;
  levels: 'mountslv' | 'winglv';
  points: 'mountsheart' | 'wingfly';
  /** The keys of their settings begin with it. */
  settings: 'mounts' | 'wing';
}

/** How far the player's mount or wings have grown: a level, and five points, counted from 0 on. Their look is a fashion. */
export class ridemanager {
  readonly #record = new ownedrecord((): RideRecord => ({}));

  constructor(readonly kind: RideKind) {}

  /** Every push brings the whole record. */
  setDB(record: RideRecord): void {
    this.#record.set(record);
  }

  // --- the level

  getLevel(): number {
    return this.#record.fields.level || 1;
  }
  getMaxLevel(): number {
    return systems.playerLevel * (setting(`${this.kind.settings}_lv_limit`) || 1);
  }
  /** What it gives the hero at a level, all lower ones included. */
  getAttrByLevel(level: number): AttributesByID {
    return effectsOf(db.getData(this.kind.levels)?.[level]);
  }

  /** There is a next level, and the player's own level allows it. */
  isOpenLevel(): boolean {
    const level = this.getLevel();
    return level < this.getMaxLevel() && !!db.getData(this.kind.levels)?.[level + 1];
  }
  getLevelCost(): Cost[] {
    return db.getRideLevelCost(this.kind.levels, this.getLevel());
  }

  *levelSteps(): Iterable<GrowthStep> {
    const { levels } = this.kind;
    for (let level = this.getLevel(); level < this.getMaxLevel() && db.getData(levels)?.[level + 1]; level++) {
      const adds = differenceOf(this.getAttrByLevel(level), this.getAttrByLevel(level + 1));
      yield { costs: db.getRideLevelCost(levels, level), adds };
    }
  }

  // --- the points

  getLevelByPoindIdx(index: number): number {
    return this.#record.fields.pointList?.[index] || START;
  }
  getNextLevelByPoindIdx(index: number): number {
    return db.getRidePointNextLv(this.kind.points, index, this.getLevelByPoindIdx(index));
  }
  /** The highest level in its stage; for the first point the lowest level of the others. */
  getMaxLevelByPoindIdx(index: number): number {
    if (index === 0) return Math.min(...this.#indexes.slice(1).map((i) => this.getLevelByPoindIdx(i))) % START;
    const stage = Math.floor(this.getLevelByPoindIdx(index) / START);
    return db.getData(`${this.kind.points}total`)?.[index + 1]?.[stage] ?? 0;
  }
  getPointAttrByLevel(index: number, pointLevel: number): AttributesByID {
    return effectsOf(db.getRidePoint(this.kind.points, index, pointLevel));
  }
  getPointCost(index: number): Cost[] {
    return db.getRidePointCost(this.kind.points, index, this.getLevelByPoindIdx(index));
  }
  get #indexes(): number[] {
    return Object.keys(db.getData(this.kind.points) ?? {}).map((point) => Number(point) - 1);
  }

  // --- attributes

  /** What the hero has from the start. */
  getStaticAttr(): AttributesByID {
    const { settings } = this.kind;
    const [type, value] = [setting(`${settings}_effectType_start`), setting(`${settings}_effectValue_start`)];
    return type && value ? { [type]: value } : {};
  }
  getAllPointAttr(): AttributesByID {
    return sumByID(...this.#indexes.map((i) => this.getPointAttrByLevel(i, this.getLevelByPoindIdx(i))));
  }
  getAttr(): AttributeMap {
    if (!systems.isReached(this.kind.system)) return initAttr();
    return initAttr(sumByID(this.getStaticAttr(), this.getAttrByLevel(this.getLevel()), this.getAllPointAttr()));
  }

  // --- what waits for the player

  isCanLevel(): boolean {
    return this.isOpenLevel() && !db.lackOf(this.getLevelCost());
  }
  /** Whether the point can still rise in its stage; doesn't check the price. */
  isOpenPoint(index: number): boolean {
    const [level, next] = [this.getLevelByPoindIdx(index), this.getNextLevelByPoindIdx(index)];
    return level % START < this.getMaxLevelByPoindIdx(index) && Math.floor(next / START) === Math.floor(level / START);
  }
  isCanTrainPoint(): boolean {
    return this.#indexes.some((i) => this.isOpenPoint(i) && !db.lackOf(this.getPointCost(i)));
  }
  isCanFashion(): boolean {
    const fashions = fashionmanager.instance;
    const { fashion } = this.kind;
    return (
      fashions.isCanFashion(fashion) || fashions.isCanTrainFashion(fashion) || fashions.isCanExchangeFashion(fashion)
    );
  }
}
