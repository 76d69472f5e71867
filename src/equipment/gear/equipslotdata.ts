import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { type equipdata, partsOf } from '#equipment/gear/equipdata';
import type { holydata } from '#equipment/gems/holydata';
import { holymanager } from '#equipment/gems/holymanager';
import { type AttributesByID, effectsOf, sumByID } from '#heroes/power/attributes';
import type { EquipSlotRecord } from '#net/link/protocol';
import { systemmanager } from '#ui/systems/systemmanager';

const db = clientdb.instance;
const SOUL = 3;

const ungrown = (slotID: number): EquipSlotRecord => ({
  slotID,
  equipID: 0,
  enhance: 0,
  star: 0,
  luck: 0,
  soul: 0,
  stone: {},
});

/** A slot for a piece of equipment. Its growth stays when the piece is exchanged. */
export class equipslotdata {
  readonly #row: Row<'equipslot'>;
  #record: EquipSlotRecord;
  #piece: equipdata | undefined;
  /** Finds a gem by its server id; slots of other players get a function of their own. */
  gemOf = (id: number): holydata | undefined => holymanager.instance.getHoly(id);

  constructor(readonly baseID: number) {
    this.#row = db.getData('equipslot')![baseID];
    this.#record = ungrown(baseID);
  }

  /** An `equipID` of 0 keeps the worn piece; without a record the slot hasn't grown. */
  setData(record?: EquipSlotRecord): void {
    const { equipID } = this.#record;
    this.#record = record
      ? { ...record, slotID: this.baseID, equipID: record.equipID || equipID }
      : ungrown(this.baseID);
  }

  getData(): Readonly<EquipSlotRecord> {
    return this.#record;
  }
  get svrID(): number {
    return this.#record.slotID;
  }
  /** Types of pieces and of gems that it takes. */
  get equipType(): readonly number[] {
    return this.#row.equipType;
  }
  get stoneTypeList(): readonly number[] {
    return this.#row.stoneType;
  }
  get isUnlock(): boolean {
    return this.#row.openPlayerLv <= systemmanager.instance.playerLevel;
  }

  // --- the piece

  get equip(): equipdata | undefined {
    return this.#piece;
  }
  /** A piece that doesn't fit is refused. */
  set equip(piece: equipdata | undefined) {
    if (piece === this.#piece || (piece && !this.equipType.includes(piece.type))) return;
    if (this.#piece) this.#piece.equipSlotData = undefined;
    this.#piece = piece;
    if (piece) piece.equipSlotData = this;
  }

  // --- growth

  get level(): number {
    return this.#record.enhance || 1;
  }
  get star(): number {
    return this.#record.star;
  }
  get luck(): number {
    return this.#record.luck;
  }
  get soullevel(): number {
    return this.#record.soul;
  }
  /** Server ids of gems by socket. */
  get stoneList(): Readonly<Record<string, number>> {
    return this.#record.stone;
  }

  // --- what growth adds to the piece

  getStrongAttrByLv(level: number, piece = this.#piece): AttributesByID {
    const grown = Object.entries(piece?.growAttr ?? {}).map(([id, grow]) => [id, grow * (level - 1)]);
    return Object.fromEntries(grown);
  }
  get strongAttr(): AttributesByID {
    return this.getStrongAttrByLv(this.level);
  }

  /** A share of the piece's present base attributes, those of level and quality included. */
  getStarAttrByLv(star: number, piece = this.#piece): AttributesByID {
    const share = (db.getData('equipstar')?.[this.baseID]?.[star]?.equipBaseEffect ?? 0) * 0.0001;
    if (!piece) return {};
    const base = sumByID(piece.baseAttr, this.getStrongAttrByLv(this.level, piece), piece.qualityAttr.baseAttr);
    return partsOf(base, (value) => value * share);
  }
  get starAttr(): AttributesByID {
    return this.getStarAttrByLv(this.star);
  }

  /** What level and star add to a piece, or would add to one that isn't here. */
  raisesOf(piece: equipdata): [strong: AttributesByID, star: AttributesByID] {
    return [this.getStrongAttrByLv(this.level, piece), this.getStarAttrByLv(this.star, piece)];
  }

  getSoulAttrByLv(level: number): AttributesByID {
    const types = db.getData('equipeffect')?.[this.baseID]?.[SOUL];
    return effectsOf({ ...types, ...db.getData('equipsoul')?.[this.baseID]?.[level] });
  }
  get soulAttr(): AttributesByID {
    return this.getSoulAttrByLv(this.soullevel);
  }

  get stoneAttr(): AttributesByID {
    const gems = Object.values(this.stoneList).map(this.gemOf);
    return sumByID(...gems.map((gem) => gem?.getAttr() ?? {}));
  }
}
