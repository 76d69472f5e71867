import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { petdata } from '#heroes/hero/petdata';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import type { PetRecord } from '#net/link/protocol';

/** The player's heroes; the first one is the protagonist. */
export class petmanager {
  static readonly instance = new petmanager();

  /** By server id, in the order of their coming. */
  readonly #pets = new Map<number, petdata>();
  #fightPoint: number | undefined;

  constructor() {
    petcalculatemanager.instance.protagonist = () => this.getOnePosPet();
    onRoleEnd(() => this.setPetDB({}));
  }

  setPetDB(records: Record<string, PetRecord>): void {
    this.#pets.clear();
    this.#fightPoint = undefined;
    for (const [id, record] of Object.entries(records)) this.updatePet(id, record);
  }

  updatePet(id: number | string, record: PetRecord): void {
    const known = this.#pets.get(Number(id));
    if (known) known.setData(record);
    else if (clientdb.instance.getData('pet')?.[record.id]) {
      const pet = this.createPetByTypeID(record.id);
      pet.setID(Number(id));
      pet.setData(record);
      this.#pets.set(Number(id), pet);
    }
  }

  /** A hero that is not the player's. */
  createPetByTypeID(typeId: number): petdata {
    return new petdata(typeId);
  }

  /** The protagonist; absent before the first records. */
  getOnePosPet(): petdata | undefined {
    return this.#pets.values().next().value;
  }

  getPetBySvrID(id: number | string): petdata | undefined {
    return this.#pets.get(Number(id));
  }

  /** The value last computed, unless it is to be computed anew. */
  getTeamFightPoint(refresh = false): number {
    if (refresh || this.#fightPoint === undefined) this.#fightPoint = this.getOnePosPet()?.getPower() ?? 0;
    return this.#fightPoint;
  }

  /** The protagonist's record by its server id, as other players get it. */
  getPetInfo(): Record<number, PetRecord> {
    const pet = [...this.#pets.values()].find((one) => one.getData().formation === 1);
    return pet ? { [pet.getID()]: pet.getData() } : {};
  }

  getMaxLevel(): number {
    return Math.max(0, ...clientdb.instance.rows('petlevel').map((row) => row.level));
  }
}
