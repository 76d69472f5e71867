import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import type { petdata } from '#heroes/hero/petdata';
import { type AttributeMap, type AttributesByID, effectsOf, initAttr, sumByID } from '#heroes/power/attributes';
import type { TreasureRecord } from '#net/link/protocol';

/** A treasure, the player's own or one that isn't composed yet. */
export class treasuredata extends basedata<Row<'treasure'>> {
  readonly #row: Row<'treasure'>;
  #star = 0;

  constructor(typeID: number) {
    super();
    this.#row = clientdb.instance.getData('treasure')![typeID];
    this._myData = { id: 0, typeID, count: 1 };
  }

  setData(id: number, { star = 0 }: TreasureRecord): void {
    this._myData.id = id;
    this.#star = star;
  }

  override getBase(): Row<'treasure'> {
    return this.#row;
  }
  /** The server's id, 0 as long as the player hasn't got it. */
  getID(): number {
    return this._myData.id ?? 0;
  }
  getTypeID(): number {
    return this.#row.ID;
  }
  isActive(): boolean {
    return this.getID() > 0;
  }
  /** Its star. */
  getLevel(): number {
    return this.#star;
  }

  /** Attributes at its current star: `base` for every hero, `only` what one certain hero gets in addition. */
  worth(whose: 'base' | 'only'): AttributesByID {
    const grown = effectsOf(this.#row, `${whose}Effect`, `${whose}StarGrow`);
    const first = Object.entries(effectsOf(this.#row, `${whose}Effect`, `${whose}Value`));
    return Object.fromEntries(first.map(([id, value]) => [id, value + this.#star * grown[Number(id)]]));
  }

  /** What it gives a hero; one certain hero gets more. */
  getAttr(hero: petdata): AttributeMap {
    const isOwner = this.#row.petOnly === hero.getBase().ID;
    return initAttr(sumByID(this.worth('base'), isOwner ? this.worth('only') : {}));
  }
}
