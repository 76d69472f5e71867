import { owned } from '#data/records/owned';
import { clientdb } from '#data/tables/clientdb';
import { petdata } from '#heroes/hero/petdata';
import { supportOf, withoutCopies } from '#heroes/hero/support';
import { type AttributeMap, initAttr } from '#heroes/power/attributes';
import { basics } from '#heroes/power/fightpoint';
import type { PetRecord } from '#net/link/protocol';

/** The player's heroes; the first one is the protagonist. */
export class petmanager {
  static readonly instance = new petmanager();

  readonly #pets = new owned<petdata, PetRecord>((record, id, known) => {
    const pet = known ?? (clientdb.instance.getData('pet')?.[record.id] && this.createPetByTypeID(record.id));
    pet?.setID(id);
    pet?.setData(record);
    return pet;
  });

  setPetDB(records: Record<string, PetRecord>): void {
    this.#pets.set(records);
  }

  updatePet(records: Record<string, PetRecord>): void {
    this.#pets.update(records);
  }

  removePets(ids: readonly number[]): void {
    this.#pets.remove(ids);
  }

  /** A hero that is not the player's. */
  createPetByTypeID(typeId: number): petdata {
    return new petdata(typeId);
  }

  /** Whether the player has a hero of this row. */
  hasPet(typeId: number): boolean {
    return this.#pets.all.some((one) => one.getBase().ID === typeId);
  }

  /** The protagonist, then the companions in the order in which they joined. */
  getHeroes(): readonly petdata[] {
    return this.#pets.all;
  }

  /** The companions, each once: of several copies the most awakened one. */
  getRoster(): petdata[] {
    return withoutCopies(this.#pets.all.slice(1), (one) => one.getData());
  }

  /** The other copies: material for awakenings. */
  getCopies(): petdata[] {
    const roster = this.getRoster();
    return this.#pets.all.slice(1).filter((one) => !roster.includes(one));
  }

  /** How much the companions of a camp (0: all) strengthen the protagonist in formation battles, in ten-thousandths. */
  getSupport(camp = 0): number {
    const records = this.#pets.all.map((one) => one.getData());
    const rows = clientdb.instance.rows('petpanorama').filter((row) => !camp || row.camp === camp);
    return supportOf(records, rows);
  }

  /** What this adds to the protagonist's main attributes. */
  getPetPanoramaAttr(camp = 0): AttributeMap {
    const sum = this.getOnePosPetAllAttr();
    const support = this.getSupport(camp) / 10_000;
    return initAttr(Object.fromEntries(basics.map((id) => [id, Math.floor(support * sum[`ATTR_${id}`])])));
  }

  /** The protagonist; absent before the first records. */
  getOnePosPet(): petdata | undefined {
    return this.#pets.all[0];
  }

  /** The protagonist's attributes, with all that the player's things add. */
  getOnePosPetAllAttr(): AttributeMap {
    return this.getOnePosPet()?.getSumAttr() ?? initAttr();
  }

  getTeamFightPoint(): number {
    return this.getOnePosPet()?.getPower() ?? 0;
  }

  getPetBySvrID(id: number | string): petdata | undefined {
    return this.#pets.get(id);
  }

  /** The protagonist's record by its server id, as other players get it. */
  getPetInfo(): Record<number, PetRecord> {
    const pet = this.#pets.all.find((one) => one.getData().formation === 1);
    return pet ? { [pet.getID()]: pet.getData() } : {};
  }

  /** A hero's two skills: those of its row, or what awakening has put in their place. */
  getPetCurSkillID(hero: petdata): [first: number, second: number] {
    const { ID, skill, skill1 } = hero.getBase();
    const stars = clientdb.instance.rows('petstarlv').filter((row) => row.petId === ID && row.awake <= hero.getAwake());
    const newest = (slot: 'skill1' | 'skill2') => stars.findLast((row) => row[slot])?.[slot];
    return [newest('skill1') ?? skill, newest('skill2') ?? skill1];
  }

  getMaxLevel(): number {
    return Math.max(0, ...clientdb.instance.rows('petlevel').map((row) => row.level));
  }
}
