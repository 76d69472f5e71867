import { ask } from '#data/ask';
import { commondefine, SEX_TYPE } from '#data/commondefine';
import { basedata } from '#data/records/basedata';
import { changing, counted } from '#data/records/counted';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { growthMaps, ownAttributes } from '#heroes/hero/petgrowth';
import type { AttributeMap } from '#heroes/power/attributes';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { playerdata } from '#main/player/playerdata';
import type { PetRecord } from '#net/link/protocol';

const newborn: PetRecord = {
  id: 0,
  level: 0,
  curpercent: 0,
  breakLv: 0,
  throughLv: 0,
  through_percent: 0,
  through_time: 0,
  formation: 0,
  body: { bodyId: 1, point: {}, willPower: 0, curpercent: 0 },
  awake: { level: 0 },
  grade: 0,
  destiny_list: [],
  skillLvl: 0,
};

type Grown = Readonly<Record<keyof typeof growthMaps, AttributeMap>>;

/** A hero: its table row and how far it has grown. */
export class petdata extends basedata<Row<'pet'>> {
  /** Its row; awakening raises the quality. */
  readonly #base: Row<'pet'>;
  readonly baseQuality: number;
  #record = newborn;
  readonly #state = new changing();
  readonly #grown = counted(() => {
    this.#state.read();
    const maps = Object.entries(growthMaps).map(([way, make]) => [way, make(this.#record)]);
    return Object.fromEntries(maps) as Grown;
  });
  readonly #sum = counted(() => {
    this.#state.read();
    return this.hasJoined ? ownAttributes(this.#base, this.#record) : petcalculatemanager.instance.getAttr(this);
  });
  readonly #power = counted(() => petcalculatemanager.instance.getFightPointByAttr(this.#sum()));

  constructor(typeId: number) {
    super();
    const base = clientdb.instance.getBaseVoById('pet', typeId);
    if (!base) throw new Error(`no hero ${typeId}`);
    this.#base = base;
    this.baseQuality = base.quality;
    this._myData = { id: 0, typeID: typeId, count: 1 };
  }

  /** Removes zeros from the members of bonds: they are empty places. */
  setData(record: Partial<PetRecord>): void {
    this.#record = { ...newborn, ...record };
    this.#record.destiny_list = this.#record.destiny_list.map(({ pet1, pet2 }) => ({
      pet1: pet1.filter(Boolean),
      pet2: pet2.filter(Boolean),
    }));
    const risen = Math.floor(this.getAwake() / commondefine.PET_UP_QUALITY_AWAKE);
    this.#base.quality = this.baseQuality + risen;
    this.#state.changed();
  }

  /** The server's id. */
  getID(): number {
    return this._myData.id ?? 0;
  }
  setID(id: number): void {
    this._myData.id = id;
  }

  /** The protagonist's picture depends on the player's sex, which a new player may just have chosen. */
  override getBase(): Row<'pet'> {
    if (!this.hasJoined) this.#base.code1 = playerdata.instance.getSex() === SEX_TYPE.GIRL ? 'hero-girl' : 'hero-boy';
    return this.#base;
  }
  override getData(): Readonly<PetRecord> {
    return this.#record;
  }

  /** Whether he is a companion. Companions grow on their own: the player's equipment doesn't strengthen them. */
  get hasJoined(): boolean {
    return this.#base.soulItem > 0;
  }

  /** The same hero after a step of growth. */
  after(changes: Partial<PetRecord>): petdata {
    const grown = new petdata(this.#base.ID);
    grown.setData({ ...this.#record, ...changes });
    return grown;
  }

  // --- growth

  /** What each way of growing has added: `grown.praseLvAttr` for the realm. */
  get grown(): Grown {
    return this.#grown();
  }

  /** Realm level, and the steps made in it. */
  getLevel(): number {
    return this.#record.level;
  }
  get curTimes(): number {
    return this.#record.curpercent;
  }
  get breakLv(): number {
    return this.#record.breakLv;
  }
  get throughLv(): number {
    return this.#record.throughLv;
  }
  /** What failed tribulations add to the next one's chance, in ten-thousandths. */
  get throughFailPercent(): number {
    return this.#record.through_percent;
  }
  /** Server time at which the next tribulation may be tried; 0: now. */
  get throughFailTime(): number {
    const { through_time } = this.#record;
    return through_time > ask.serverTime() ? through_time : 0;
  }
  get bodyLv(): number {
    return this.#record.body.bodyId;
  }
  /** Raises of each slot at this body level. */
  get bodyInfo(): Readonly<Record<string, number>> {
    return this.#record.body.point;
  }
  get bodyWillPower(): number {
    return this.#record.body.willPower;
  }
  /** Chance of the next quench, in ten-thousandths. */
  get bodyCurpercent(): number {
    return this.#record.body.curpercent;
  }
  getAwake(): number {
    return this.#record.awake.level;
  }
  /** Steps made in the present grade, and grades that are complete. */
  getGrade(): number {
    return this.#record.grade % commondefine.PET_GRADE_NEED_TIME;
  }
  getBigGrade(): number {
    return Math.floor(this.#record.grade / commondefine.PET_GRADE_NEED_TIME);
  }

  // --- the sum

  /** A copy of all its attributes, with those that equipment and the like add. */
  getSumAttr(): AttributeMap {
    return { ...this.#sum() };
  }
  getSumOnceAttr(id: number): number {
    return this.#sum()[`ATTR_${id}`] ?? 0;
  }
  getPower(): number {
    return this.#power();
  }
}
