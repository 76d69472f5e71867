import { JUNIOR_ORDER, SENIOR_ORDER } from '#data/goods';
import { owned } from '#data/records/owned';
import { itemdata } from '#equipment/items/itemdata';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** Type of the pieces that heroes are made of. */
const SUMMON_PIECE = 22;

const typeOf = (item: itemdata) => item.getBase()!.itemType;

/** The player's stackable goods. */
export class itemmanager {
  static readonly instance = new itemmanager();

  /** Ids that no table knows are left out. */
  readonly #items = new owned<itemdata, number>((count, id, known = new itemdata(id)) => {
    known.setCount(count);
    return known.getBase() && known;
  });

  setItemDB(counts: Record<string, number>): void {
    this.#items.set(counts);
  }

  updateItem(counts: Record<string, number>): void {
    this.#items.update(counts);
    if (JUNIOR_ORDER in counts || SENIOR_ORDER in counts) {
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.SHOP, true);
    }
  }

  delItem(ids: readonly string[]): void {
    this.#items.remove(ids);
  }

  /** The player's stack, else a new one with count 0. */
  getItem(id: number): itemdata {
    return this.#items.get(id) ?? new itemdata(id);
  }

  getItemList(): itemdata[] {
    return this.#items.all;
  }

  /** Without hidden items. */
  getBagItemList(): itemdata[] {
    return this.#items.all.filter((item) => item.getBase()?.isHide !== 1);
  }

  getItemTypeList(type: number): itemdata[] {
    return this.#items.all.filter((item) => typeOf(item) === type).sort((a, b) => a.ID - b.ID);
  }

  getOtherItemTypeList(type: number): itemdata[] {
    const others = this.#items.all.filter((item) => typeOf(item) !== type);
    return others.sort((a, b) => typeOf(a) - typeOf(b) || a.ID - b.ID);
  }

  getNeedSummonItemList(): itemdata[] {
    return this.#items.all.filter((item) => typeOf(item) === SUMMON_PIECE);
  }

  /** Whether there are enough pieces for a hero. */
  isMergeSummonItem(): boolean {
    return this.getNeedSummonItemList().some((item) => item.getCount() >= item.getBase()!.compoundCostNum);
  }
}
