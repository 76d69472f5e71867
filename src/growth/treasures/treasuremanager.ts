import { GOLD } from '#data/goods';
import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import { treasuredata } from '#growth/treasures/treasuredata';
import { treasurefragment } from '#growth/treasures/treasurefragment';
import type { petdata } from '#heroes/hero/petdata';
import { type AttributeMap, addAttr, initAttr, setTypeAttr } from '#heroes/power/attributes';
import type { TreasureRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';

const db = clientdb.instance;
const TOP_STAR = 5;
const FOUR = [1, 2, 3, 4] as const;

/** The player's treasures and the fragments that they are made of. */
export class treasuremanager {
  static readonly instance = new treasuremanager();

  readonly #treasures = new owned<treasuredata, TreasureRecord>((record, id, known) => {
    if (!known && !db.getData('treasure')?.[record.id]) {
      tipsmanager.instance.flyMsg(text(203866) + text(101262) + record.id);
      return undefined;
    }
    const treasure = known ?? this.createTreasureByID(record.id);
    treasure.setData(id, record);
    return treasure;
  });
  readonly #fragments = new owned<treasurefragment, { number: number }>(({ number }, id, known) => {
    const fragment = known ?? new treasurefragment(id);
    fragment.setCount(number);
    return fragment;
  });

  setTreasureDB(treasures: Record<string, TreasureRecord>): void {
    this.#treasures.set(treasures);
  }
  updateTreasure(treasures: Record<string, TreasureRecord>): void {
    this.#treasures.update(treasures);
  }
  setFragmentDB(counts: Record<string, { number: number }>): void {
    this.#fragments.set(counts);
  }
  updateFragment(counts: Record<string, { number: number }>): void {
    this.#fragments.update(counts);
  }
  delFragment(id: number): void {
    this.#fragments.remove([id]);
  }

  /** A treasure to look at, which the player doesn't own. */
  createTreasureByID(typeID: number): treasuredata {
    return new treasuredata(typeID);
  }
  getTreasureBySvrID(id: number | string): treasuredata | undefined {
    return this.#treasures.get(id);
  }
  /** The player's own, else a new one that isn't composed. */
  getTreasureByTypeID(typeID: number): treasuredata {
    return this.#treasures.all.find((one) => one.getTypeID() === typeID) ?? this.createTreasureByID(typeID);
  }
  getTreasureFragmentByTypeID(id: number): treasurefragment {
    return this.#fragments.get(id) ?? new treasurefragment(id);
  }

  // --- what can be done now

  isOpenTreasureRecruit(): boolean {
    return systemmanager.instance.playerLevel >= setting('open_lv_fabao_draw');
  }
  /** The price of the treasure or of its next star; empty at the highest star. */
  priceOf(treasure: treasuredata): Cost[] {
    const row = treasure.getBase();
    if (!treasure.isActive()) return [{ itemId: row.chipId, need: row.compoundNum }];
    if (treasure.getLevel() >= TOP_STAR) return [];
    const next = `${treasure.getLevel() + 1}` as '1';
    return [
      { itemId: row.chipId, need: row[`starCostChipNum${next}`] },
      { itemId: GOLD, need: row[`starCostGoldNum${next}`] },
    ];
  }
  isCanActive(typeID: number): boolean {
    const treasure = this.getTreasureByTypeID(typeID);
    return !treasure.isActive() && !db.lackOf(this.priceOf(treasure));
  }
  isCanUpgrade(treasure: treasuredata): boolean {
    const price = this.priceOf(treasure);
    return treasure.isActive() && price.length > 0 && !db.lackOf(price);
  }
  isRedPoint(): boolean {
    return db
      .rows('treasure')
      .some(({ ID }) => this.isCanActive(ID) || this.isCanUpgrade(this.getTreasureByTypeID(ID)));
  }

  // --- suits

  /** The lowest star of a suit's treasures, -1 as long as one is missing. */
  getActiveStarBySuitID(suitID: number): number {
    const row = db.getData('treasuresuit')?.[suitID];
    if (!row) return -1;
    const members = FOUR.map((n) => row[`needTreasureId${n}`]).filter((id) => id > 0);
    const stars = members
      .map((id) => this.getTreasureByTypeID(id))
      .map((one) => (one.isActive() ? one.getLevel() : -1));
    return Math.min(TOP_STAR, ...stars);
  }

  /** What treasures and suits give a hero. */
  getAttr(hero: petdata): AttributeMap {
    const sum = initAttr();
    for (const suit of db.rows('treasuresuit')) addSuit(sum, suit, this.getActiveStarBySuitID(suit.ID));
    for (const treasure of this.#treasures.all) addAttr(sum, treasure.getAttr(hero));
    return sum;
  }
}

/** Every tier that the suit's star has reached counts. */
function addSuit(sum: AttributeMap, suit: Row<'treasuresuit'>, star: number): void {
  for (const tier of [1, 2, 3] as const) {
    if (star < suit[`suitEffectNeedStar${tier}`]) continue;
    for (const n of FOUR) setTypeAttr(sum, suit[`effectValue${tier}${n}`], suit[`suitEffect${tier}${n}`]);
  }
}
