import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { ladder } from '#data/tools/ladder';
import { type AttributeMap, addAttr, effectsOf, initAttr, setTypeAttr, sumByID } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { AnimalRecord } from '#net/link/protocol';

const db = clientdb.instance;
const POINTS = [1, 2, 3, 4, 5] as const;

const wild = (ID: number): Required<AnimalRecord> => ({
  ID,
  level: 0,
  soulLevel: 0,
  star: 0,
  elements: [0, 0, 0, 0, 0],
  pos: 0,
});

/** A beast: the player's own, somebody else's, or one that isn't activated. */
export class animaldata extends basedata<Row<'animalinfo'>> {
  readonly #row: Row<'animalinfo'>;
  #record: Required<AnimalRecord>;

  constructor(readonly baseID: number) {
    super();
    this.#row = db.getData('animalinfo')![baseID];
    this.#record = wild(baseID);
    this._myData = { id: baseID, typeID: baseID, count: 1 };
  }

  setData(record?: AnimalRecord): void {
    this.#record = { ...wild(this.baseID), ...record };
  }
  override getData(): Readonly<AnimalRecord> {
    return this.#record;
  }

  getID(): number {
    return this.baseID;
  }
  override getBase(): Row<'animalinfo'> {
    return this.#row;
  }
  get quality(): number {
    return this.#row.quality;
  }
  get name(): string {
    return this.#row.name;
  }
  /** The item of its pieces, and how many the player holds. */
  get picesId(): number {
    return this.#row.picesId;
  }
  get picesNum(): number {
    return db.getDataByID(this.picesId)?.getCount() ?? 0;
  }

  // --- how far it has grown

  get isActive(): boolean {
    return this.level > 0;
  }
  get level(): number {
    return this.#record.level;
  }
  get star(): number {
    return this.#record.star;
  }
  /** The soul stage that is being filled, and how often each of its five points was raised. */
  get soulLevel(): number {
    return this.#record.soulLevel;
  }
  get soulLevelPoint(): readonly number[] {
    return this.#record.elements;
  }
  /** Its place in battle: 1 left of the hero, 2 right of him, 0 none. */
  get pos(): number {
    return this.#record.pos;
  }

  get isMaxStar(): boolean {
    return !db.getAnlStarById(this.baseID, this.star + 1);
  }
  get curSkillId(): number {
    return db.getAnlStarById(this.baseID, this.star)?.skill ?? 0;
  }
  /** The highest level that its star allows. */
  get starMaxLv(): number {
    return db.getAnlStarById(this.baseID, this.star)?.lvLimit ?? 0;
  }

  // --- what it gives the hero

  get levelAttr(): AttributeMap {
    const { effectType, effectValueBase, effectValueGrow } = this.#row;
    const value = this.isActive ? effectValueBase + (this.level - 1) * effectValueGrow : 0;
    return setTypeAttr(initAttr(), value, effectType);
  }

  get soulAttr(): AttributeMap {
    const sum = initAttr();
    for (const [i, row] of ladder(db.getAnlSoulById(this.baseID), 1, this.soulLevel).entries()) {
      for (const point of POINTS) {
        const raises = i + 1 < this.soulLevel ? row.times : this.soulLevelPoint[point - 1];
        setTypeAttr(sum, row[`effectValue${point}`] * raises, row[`effectType${point}`]);
      }
    }
    return sum;
  }

  get starAttr(): AttributeMap {
    const stars = Object.values(db.getAnlStarById(this.baseID) ?? {}).filter((row) => row.star <= this.star);
    return initAttr(sumByID(...stars.map((row) => effectsOf(row))));
  }

  get attr(): AttributeMap {
    return [this.soulAttr, this.starAttr].reduce(addAttr, this.levelAttr);
  }
  get power(): number {
    return petcalculatemanager.instance.getFightPointByAttr(this.attr);
  }
}
