import { ask } from '#data/ask';
import { owned } from '#data/records/owned';
import { ownedrecord } from '#data/records/ownedrecord';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { DAY } from '#data/tools/calendar';
import { animaldata } from '#growth/beasts/animaldata';
import { type AttributeMap, addAttr, initAttr } from '#heroes/power/attributes';
import type { AnimalRecord, Catches, CatchNotice, Messages } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

const db = clientdb.instance;

/** All beasts, including those that the player hasn't activated. Two of them go into battle. */
export class animalmanager {
  static readonly instance = new animalmanager();

  readonly #beasts = new owned<animaldata, AnimalRecord | undefined>((record, id, known) => {
    const beast = known ?? (db.getData('animalinfo')?.[id] && new animaldata(id));
    beast?.setData(record);
    return beast;
  });
  readonly #catches = new ownedrecord((): Catches => ({ times: 0, catchCount: 0 }));
  /** The latest catches of all players. */
  catchNotice: readonly CatchNotice[] = [];
  #selected = 0;
  /** The tab of the beast view that was open last; the player returns to it. */
  pageIndex = 0;

  constructor() {
    onRoleEnd(() => {
      this.#selected = this.pageIndex = 0;
    });
  }

  // --- what the server tells

  setAnimalDB({ animallist, notice, times, catchCount }: Messages['Animal']['onSetAnimalDB']['data']): void {
    const records = Object.values(animallist).map((record) => [record.ID, record]);
    const kinds = db.rows('animalinfo').map(({ ID }) => [ID, undefined]);
    this.#beasts.set(Object.fromEntries([...kinds, ...records]));
    this.#catches.set({ times, catchCount });
    this.catchNotice = notice;
  }

  /** A beast that takes a place in battle replaces the one there. Beasts missing in our tables are ignored. */
  updateAnimalDB(changed: Record<string, AnimalRecord>): void {
    const records = Object.values(changed).filter(({ ID }) => this.getAnimalById(ID));
    const left = records.flatMap(({ pos }) => this.getPosAnimal(pos)?.getData() ?? []);
    const all = [...left.map((record) => ({ ...record, pos: 0 })), ...records];
    this.#beasts.update(Object.fromEntries(all.map((record) => [record.ID, record])));
  }

  updateCatches(changes: Partial<Catches>): void {
    this.#catches.update(changes);
  }

  // --- the beasts

  /** The best first. */
  get animalList(): animaldata[] {
    return this.#beasts.all.sort(
      (a, b) => b.quality - a.quality || b.star - a.star || b.level - a.level || a.baseID - b.baseID,
    );
  }
  getAnimalById(id: number): animaldata | undefined {
    return this.#beasts.get(id);
  }
  /** The beast in the training view: the best one until the player chooses another. */
  get selAnimal(): animaldata | undefined {
    return this.getAnimalById(this.#selected) ?? this.animalList[0];
  }
  set selAnimal(beast: animaldata) {
    this.#selected = beast.baseID;
  }
  /** The beast left (1) or right (2) of the hero in battle. */
  getPosAnimal(pos: number): animaldata | null {
    return this.#beasts.all.find((beast) => pos && beast.pos === pos) ?? null;
  }

  /** What all beasts together give the hero. */
  getAttr(): AttributeMap {
    return this.#beasts.all.map((beast) => beast.attr).reduce(addAttr, initAttr());
  }

  // --- catching

  /** Server time of the last free catch, 0 without one. */
  get reflushTime(): number {
    return this.#catches.fields.times;
  }
  getCatchTimes(): number {
    return this.#catches.fields.catchCount;
  }
  /** Server time from which a catch is free again. */
  get freeFrom(): number {
    return this.reflushTime && this.reflushTime + (setting('animal_draw_free_time') || DAY);
  }
  isFreeCatch(): boolean {
    return this.freeFrom <= ask.serverTime();
  }
  isCanCatch(): boolean {
    const cages = db.getDataByID(setting('animal_draw_item'));
    return this.isFreeCatch() || (cages?.getCount() ?? 0) > 1;
  }

  /** The player's level that opens a place in battle. */
  getPosLevel(pos: number): number {
    return Number(db.getCtrlCfgValueByName('openlv_animal_go_into_battle').split(';')[pos - 1]);
  }
  /** The place is open and empty, and there is an activated beast without a place. */
  isCanEquioAnimal(pos: number): boolean {
    if (this.getPosLevel(pos) > systemmanager.instance.playerLevel || this.getPosAnimal(pos)) return false;
    return this.#beasts.all.some((beast) => beast.isActive && !beast.pos);
  }
}
