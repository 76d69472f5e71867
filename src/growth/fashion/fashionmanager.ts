import { FASHION_TYPE } from '#data/commondefine';
import { owned } from '#data/records/owned';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { Cost } from '#data/tools/costs';
import { fashiondata } from '#growth/fashion/fashiondata';
import { fashionTypes } from '#growth/fashion/fashiontypes';
import {
  type AttributeMap,
  type AttributesByID,
  addAttr,
  effectsOf,
  initAttr,
  sumByID,
} from '#heroes/power/attributes';
import { differenceOf, type GrowthStep } from '#heroes/power/growths';
import type { FashionRecord } from '#net/link/protocol';

const db = clientdb.instance;
/** One of several prices is enough. */
const canPayOne = (prices: readonly Cost[]) => prices.some((price) => !db.lackOf([price]));

/** All fashions and the bonds between them. Every model of the player's hero shows the fashions that are worn. */
export class fashionmanager {
  static readonly instance = new fashionmanager();

  readonly #fashions = new owned<fashiondata, FashionRecord | undefined>((record, id, known) => {
    if (!db.getData('fashion')?.[id]) {
      console.error(`Error=============>未发现时装ID：${id}`);
      return undefined;
    }
    const fashion = known ?? new fashiondata(id);
    fashion.setData(record);
    return fashion;
  });
  /** Ids of the active bonds, each with a 1. */
  readonly #bonds = new ownedrecord<Record<string, number>>(() => ({}));

  // --- what the server tells

  setServerDB(records: readonly FashionRecord[]): void {
    this.#fashions.set({
      ...Object.fromEntries(db.rows('fashion').map(({ ID }) => [ID, undefined])),
      ...byID(records),
    });
  }
  updateServerDB(records: readonly FashionRecord[]): void {
    this.#fashions.update(byID(records));
  }
  setSuitDB(bonds: Record<string, number>): void {
    this.#bonds.set(bonds);
  }
  updateSuitDB(bonds: Record<string, number>): void {
    this.#bonds.update(bonds);
  }

  // --- fashions

  getFashionById(id: number): fashiondata | undefined {
    return this.#fashions.get(id);
  }
  isActiveByBaseId(id: number): boolean {
    return !!this.getFashionById(id)?.isActive;
  }
  /** All but the default look; `type2` is the type of weapon and counts for weapons only. */
  getFashionListByType(type1: FASHION_TYPE, type2 = 1): fashiondata[] {
    return this.#of(type1, type2).filter((one) => !one.isDefault);
  }
  /** The fashion of this type that is worn. */
  getFashionByType(type1: FASHION_TYPE, type2 = 1): fashiondata | undefined {
    return this.#of(type1, type2).find((one) => one.isEquipped);
  }
  /** The default look of this type. */
  getBaseFashionID(type1: FASHION_TYPE, type2 = 1): number | undefined {
    return db.find('fashion', { type1, type2, activeType: 1 })?.ID;
  }
  /** All that is worn: a weapon of each type, and the rest. */
  getUseFashionIDList(): number[] {
    return this.#fashions.all.filter((one) => one.isEquipped).map((one) => one.baseID);
  }
  #of(type1: FASHION_TYPE, type2: number): fashiondata[] {
    const kind = type1 === FASHION_TYPE.WEAPON ? type2 : 1;
    return this.#fashions.all.filter((one) => one.type1 === type1 && one.type2 === kind);
  }

  // --- bonds

  isSuitActiveByBaseId(bond: number): boolean {
    return !!this.#bonds.fields[bond];
  }
  getActiveReasonCount(): number {
    return Object.keys(this.#bonds.fields).length;
  }
  /** All fashions of the bond are active, but the bond isn't yet. */
  isCanActiveReasonById(bond: number): boolean {
    const row = db.getData('fashionreason')?.[bond];
    return !!row && !this.isSuitActiveByBaseId(bond) && membersOf(row).every((id) => this.isActiveByBaseId(id));
  }
  isCanActiveReason(): boolean {
    return db.rows('fashionreason').some(({ ID }) => this.isCanActiveReasonById(ID));
  }
  getSuitAttr(): AttributeMap {
    const active = Object.keys(this.#bonds.fields).map((bond) => db.getData('fashionreason')?.[bond]);
    return initAttr(sumByID(...active.map((row): AttributesByID => effectsOf(row))));
  }

  /** What fashions and bonds give the hero. */
  getAttr(): AttributeMap {
    const active = this.#fashions.all.filter((one) => one.isActive);
    return active.map((one) => one.getAttr()).reduce(addAttr, this.getSuitAttr());
  }

  /** What can be activated or raised by a star. */
  *steps(): Iterable<GrowthStep> {
    for (const one of this.#listOf()) {
      const isNew = this.isCanActiveByFashion(one);
      if (!isNew && !this.isCanStarByFashion(one)) continue;
      const prices = isNew
        ? db.getFashionActiveCostListByBaseId(one.baseID)
        : db.getFashionStarCostListByBaseId(one.baseID, one.star);
      const next = one.getStarAttrByLv(isNew ? 0 : one.star + 1);
      const price = prices.filter((cost) => !db.lackOf([cost])).slice(0, 1);
      yield { costs: price, adds: isNew ? next : differenceOf(one.getStarAttrByLv(one.star), next) };
    }
  }

  // --- what waits for the player; without a type: among all fashions

  isRedPoint(): boolean {
    return this.isCanActiveReason() || this.isCanFashion() || this.isCanTrainFashion() || this.isCanExchangeFashion();
  }

  isCanActiveByFashion({ baseID, isActive }: fashiondata): boolean {
    return !isActive && canPayOne(db.getFashionActiveCostListByBaseId(baseID));
  }
  isCanStarByFashion({ baseID, isActive, star }: fashiondata): boolean {
    return isActive && canPayOne(db.getFashionStarCostListByBaseId(baseID, star));
  }
  isCanFashion(type1?: FASHION_TYPE, type2?: number): boolean {
    return this.#listOf(type1, type2).some((one) => this.isCanActiveByFashion(one));
  }
  isCanTrainFashion(type1?: FASHION_TYPE, type2?: number): boolean {
    return this.#listOf(type1, type2).some((one) => this.isCanStarByFashion(one));
  }
  /** The player has a fashion of this type but wears none. */
  isCanExchangeFashion(type1?: FASHION_TYPE, type2?: number): boolean {
    return this.#listOf(type1, type2).some(
      (one) => one.isActive && !one.isDefault && !this.getFashionByType(one.type1, one.type2),
    );
  }
  /** Without a type: the fashions of all types that are open. */
  #listOf(type1?: FASHION_TYPE, type2?: number): fashiondata[] {
    if (type1) return this.getFashionListByType(type1, type2);
    const open = fashionTypes.filter((one) => one.isOpen()).map(({ type }) => type);
    return this.#fashions.all.filter((one) => open.includes(one.type1));
  }
}

const byID = (records: readonly FashionRecord[]) => Object.fromEntries(records.map((one) => [one.fashionId, one]));

const membersOf = (row: Row<'fashionreason'>) =>
  ([1, 2, 3, 4] as const).map((n) => row[`needFashionId${n}`]).filter((id) => id > 0);
