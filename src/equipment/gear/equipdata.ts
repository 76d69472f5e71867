import { basedata } from '#data/records/basedata';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import type { Cost } from '#data/tools/costs';
import { ladder } from '#data/tools/ladder';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import {
  type AttributeMap,
  type AttributesByID,
  effectsOf,
  initAttr,
  setTypeAttr,
  setTypeAttrByAttr,
} from '#heroes/power/attributes';
import type { EquipRecord } from '#net/link/protocol';

const db = clientdb.instance;

/** An attribute that a piece carries besides its base ones. */
export interface ExtraAttribute {
  type: number;
  value: number;
}

/** Attributes that a quality level adds to a piece. */
export interface QualityAttributes {
  baseAttr: AttributesByID;
  extAttr: ExtraAttribute[];
}

/** A part of each value, rounded up. */
export function partsOf(values: AttributesByID, part: (value: number) => number): AttributesByID {
  const parts = Object.entries(values).map(([id, value]) => [id, Math.ceil(part(value))]);
  return Object.fromEntries(parts.filter(([, part]) => (part as number) > 0));
}

/** A piece of equipment. While it is worn, the growth of its slot counts, too. */
export class equipdata extends basedata<Row<'equip'>> {
  readonly #row: Row<'equip'>;
  #record: EquipRecord;
  /** Computed when they are needed: a bag has many pieces. */
  #base: Row<'equip'> | undefined;
  #attributes: QualityAttributes | undefined;
  /** The slot that it is worn in; the slot sets it. */
  equipSlotData: equipslotdata | undefined;
  /** Attributes of the piece itself, and what each enhance level adds. */
  readonly baseAttr: AttributesByID;
  readonly growAttr: AttributesByID;

  constructor(configId: number) {
    super();
    this.#row = db.getData('equip')![configId];
    this.#record = { id: configId, quality: this.#row.quality, ext: [], suit: 0, state: 0 };
    this._myData = { id: 0, typeID: configId, count: 1 };
    this.baseAttr = effectsOf(this.#row, 'effectType', 'effectValueBase');
    this.growAttr = effectsOf(this.#row, 'effectType', 'effectValueGrow');
  }

  /** A quality or suit of 0 keeps the present one. */
  setData(id: number, { quality, ext, suit, state }: EquipRecord): void {
    this._myData.id = id;
    const old = this.#record;
    this.#record = { id: old.id, quality: quality || old.quality, ext, suit: suit || old.suit, state };
    this.#base = this.#attributes = undefined;
  }

  getID(): number {
    return this._myData.id ?? 0;
  }

  override getData(): Readonly<EquipRecord> {
    return this.#record;
  }

  /** Its row with its present quality and the name of its suit. */
  override getBase(): Row<'equip'> {
    if (!this.#base) {
      const suit = db.getData('equipsuit')?.[this.suitID]?.suitName;
      const name = suit ? `${this.#row.name}·${suit}` : this.#row.name;
      this.#base = { ...this.#row, name, quality: this.getQuality() };
    }
    return this.#base;
  }

  /** Its name without the suit. */
  get name(): string {
    return this.#row.name;
  }
  /** Type that slots accept. */
  get type(): number {
    return this.#row.equipType;
  }
  get equipGrade(): number {
    return this.#row.equipGrade;
  }
  get playerLvNeed(): number {
    return this.#row.playerLvNeed;
  }
  get suitID(): number {
    return this.#record.suit;
  }
  get isLock(): boolean {
    return this.#record.state === 1;
  }
  get isEquipped(): boolean {
    return !!this.equipSlotData;
  }

  // --- quality: a level, shown as a colour (1 to 7) and a step within it

  get qualityLevel(): number {
    return this.#record.quality;
  }
  #quality(level = this.qualityLevel): Row<'equipquality'> | undefined {
    return db.getData('equipquality')?.[this.type]?.[level];
  }
  getQuality(): number {
    return this.#quality()?.qualityStage || 1;
  }
  getAdvance(): number {
    return this.#quality()?.qualityStageLv ?? 0;
  }
  getMaxAdvanceLevel(): number {
    return db.getData('equipquality_stagenum')?.[this.type]?.[this.getQuality()] ?? 0;
  }

  // --- its slot's growth, 0 while it isn't worn

  getLevel(): number {
    return this.equipSlotData?.level ?? 0;
  }
  getStarLevel(): number {
    return this.equipSlotData?.star ?? 0;
  }
  get soullevel(): number {
    return this.equipSlotData?.soullevel ?? 0;
  }

  // --- attributes

  /** Rows of `equiparracheffect` that it carries, with their values at its grade. */
  getExtEftList(): ExtraAttribute[] {
    const rows = this.#record.ext.map((id) => db.getData('equiparracheffect')?.[id]);
    const value = `effectValue${this.equipGrade}` as 'effectValue1';
    return rows.flatMap((row) => (row?.effectType && row[value] ? { type: row.effectType, value: row[value] } : []));
  }

  getQualityAttrByLv(level: number): QualityAttributes {
    const { basePer = 0, arrachPer = 0 } = this.#quality(level) ?? {};
    const extras = this.getExtEftList().map(({ type, value }) => ({
      type,
      value: Math.ceil((value * arrachPer) / 10000),
    }));
    return {
      baseAttr: partsOf(this.baseAttr, (value) => (value * basePer) / 10000),
      extAttr: extras.filter(({ value }) => value > 0),
    };
  }
  get qualityAttr(): QualityAttributes {
    this.#attributes ??= this.getQualityAttrByLv(this.qualityLevel);
    return this.#attributes;
  }

  /** All attributes that it gives the hero, with those of its slot, or of another slot to compare. */
  getAttr(slot = this.equipSlotData): AttributeMap {
    const { baseAttr, extAttr } = this.qualityAttr;
    const parts = slot ? [...slot.raisesOf(this), slot.stoneAttr, slot.soulAttr] : [];
    const sum = initAttr();
    for (const part of [this.baseAttr, baseAttr, ...parts]) setTypeAttrByAttr(sum, part);
    for (const { type, value } of extAttr) setTypeAttr(sum, value, type);
    return sum;
  }

  // --- decomposition

  /** What its decomposition gives: most of the purify stones spent on it, and its own material. */
  get resolveReturnItem(): { trainReturn: Cost[]; baseReturn: Cost } {
    const spent: Record<number, number> = {};
    const levels = ladder(db.getData('equipquality')?.[this.type], this.#row.quality + 1, this.qualityLevel);
    for (const { qualityLv } of levels) {
      for (const { itemId, need } of db.getEquipQualityCost(this.type, qualityLv - 1, this.equipGrade)) {
        spent[itemId] = (spent[itemId] ?? 0) + need;
      }
    }
    const share = setting('equip_resolve_per') * 0.0001;
    return {
      trainReturn: Object.entries(spent).map(([id, need]) => ({ itemId: Number(id), need: Math.ceil(need * share) })),
      baseReturn: { itemId: this.#row.resolveId, need: this.#row.resoveNum },
    };
  }
}
