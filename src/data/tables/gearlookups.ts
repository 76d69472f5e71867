import { herolookups } from '#data/tables/herolookups';
import type { Row, Table } from '#data/tables/tables';
import { type Cost, costs } from '#data/tools/costs';

/** Costs and next levels of all that a hero wears, and of beasts. */
export class gearlookups extends herolookups {
  // --- equipment and gems

  /** The highest master level that the equipment's level reaches. */
  getEquipMasterCfgByTypeAndLV(masterType: number, level: number): Row<'equipmaster'> | null {
    const rows = Object.values(this.getData('equipmaster')?.[masterType] ?? {});
    const above = rows.findIndex((row) => row.level > level);
    return (above < 0 ? rows : rows.slice(0, above)).at(-1) ?? null;
  }

  getEquipMasterConfig(kind: number) {
    const table = ['equiplvmaster', 'equipqualitymaster', 'equipstarmaster'][kind - 1];
    return (table && this.tables.get(table)?.()) || null;
  }

  getEquipStrongCost(level: number): Cost[] {
    return costs(this.getData('equiplevel')?.[level + 1], 'costId#', 'costNum#', 2);
  }

  /** `band`: the piece's `equipGrade`; as two digits it ends the names of the cost columns. */
  getEquipQualityCost(equipType: number, qualityLv: number, band: number): Cost[] {
    const row = this.getData('equipquality')?.[equipType]?.[qualityLv + 1];
    return costs(row, 'costId#', `costNum#${String(band).padStart(2, '0')}`, 2);
  }

  getEquipStarCost(slotType: number, starLv: number): Cost[] {
    return costs(this.getData('equipstar')?.[slotType]?.[starLv + 1], 'costId#', 'costNumOnce', 3);
  }

  getEquipSoulCost(slotType: number, soulLv: number): Cost[] {
    return costs(this.getData('equipsoul')?.[slotType]?.[soulLv + 1], 'costId#', 'costNum#', 2);
  }

  /** The next soul level that changes the buff. */
  getNextSoulLockEftCfg(slotType: number, soulLv: number): Row<'equipsoul'> | null {
    const levels = this.getData('equipsoul')?.[slotType] ?? {};
    const now = levels[soulLv]?.buffDesc ?? '';
    return Object.values(levels).find((row) => row.soulLv > soulLv && row.buffDesc !== now) ?? null;
  }

  getSlotIDByEquipType(type: number): number[] {
    return this.rows('equipslot').flatMap((row) => (row.equipType.includes(type) ? row.ID : []));
  }

  /** The gem that is made of this one. */
  getComposeStoneIDBybaseID(needId: number): number | null {
    return this.find('gongfa', { needId })?.ID ?? null;
  }

  // --- mounts, wings, fashion, beasts

  getRideLevelCost(table: 'mountslv' | 'winglv', level: number): Cost[] {
    return costs(this.getData(table)?.[level + 1], 'costId#', 'costNum#', 4);
  }

  /** `index` counts from 0. A point's level is 1000 * stage + level within the stage; -1: there is no next one. */
  getRidePointNextLv(table: 'mountsheart' | 'wingfly', index: number, pointLevel: number): number {
    const stage = Math.floor(pointLevel / 1000);
    const top = this.getData(`${table}total`)?.[index + 1]?.[stage];
    const next = top && pointLevel % 1000 === top ? 1000 * (stage + 1) : pointLevel + 1;
    return this.getRidePoint(table, index, next) ? next : -1;
  }

  getRidePoint(table: 'mountsheart' | 'wingfly', index: number, pointLevel: number): Row<'mountsheart'> | undefined {
    return this.getData(table)?.[index + 1]?.[Math.floor(pointLevel / 1000)]?.[pointLevel];
  }

  getRidePointCost(table: 'mountsheart' | 'wingfly', index: number, pointLevel: number): Cost[] {
    const next = this.getRidePointNextLv(table, index, pointLevel);
    return costs(this.getRidePoint(table, index, next), 'costItem#', 'costNum#', 4);
  }

  getFashionActiveCostListByBaseId(fashionId: number): Cost[] {
    return costs(this.getData('fashion')?.[fashionId], 'costItem', 'costNum', 1);
  }

  getFashionStarCostListByBaseId(fashionId: number, star: number): Cost[] {
    const row = this.getData('fashionstar')?.[fashionId]?.[star + 1];
    return [...costs(row, 'costItem#', 'costNum#', 3), ...costs(row, 'generalItem', 'generalNum', 1)];
  }

  /** The row of a star; without `star` all star rows of the beast. */
  getAnlStarById(animalId: number, star: number): Row<'tanimalstar'> | undefined;
  getAnlStarById(animalId: number): Table<Row<'tanimalstar'>> | undefined;
  getAnlStarById(animalId: number, star?: number | null) {
    const stars = this.getData('animalstar')?.[animalId];
    return star === undefined || star === null ? stars : stars?.[star];
  }

  /** The row of a stage; without `stage` all stage rows of the beast. */
  getAnlSoulById(animalId: number, stage: number): Row<'tanimalsoul'> | undefined;
  getAnlSoulById(animalId: number): Table<Row<'tanimalsoul'>>;
  getAnlSoulById(animalId: number, stage?: number) {
    const stages = this.getData('animalsoul')?.[animalId];
    return stage ? stages?.[stage] : (stages ?? {});
  }

  // --- magic instruments: one row; without the second argument, or if it has no row, all rows of the first

  getFaQiStarLv(faqiID: number, lv: number): Row<'tempfaqiStarLv'>;
  getFaQiStarLv(faqiID: number): Table<Row<'tempfaqiStarLv'>>;
  getFaQiStarLv(faqiID: number, lv?: number) {
    return this.#faqi('faqiStarLv', faqiID, lv);
  }

  getFaQiGuideLv(guideId: number, lv: number): Row<'tempfaqiguidelv'>;
  getFaQiGuideLv(guideId: number): Table<Row<'tempfaqiguidelv'>>;
  getFaQiGuideLv(guideId: number, lv?: number) {
    return this.#faqi('faqiGuideLv', guideId, lv);
  }

  getFaQiSlotCfg(faqiType: number, slotNum: number): Row<'faqiTempSlot'>;
  getFaQiSlotCfg(faqiType: number): Table<Row<'faqiTempSlot'>>;
  getFaQiSlotCfg(faqiType: number, slotNum?: number) {
    return this.#faqi('faqiSlot', faqiType, slotNum);
  }

  #faqi(table: 'faqiStarLv' | 'faqiGuideLv' | 'faqiSlot', id: number, second = -1): object {
    const rows = this.getData(table)?.[id];
    if (!rows) console.log(`faqi id worng ${id}`);
    return rows?.[second] ?? rows ?? {};
  }

  getFaQiDrawCfg(drawLv: number): Row<'tempfaqidraw'>;
  getFaQiDrawCfg(): Table<Row<'tempfaqidraw'>> | null;
  getFaQiDrawCfg(drawLv = -1) {
    const table = this.getData('faqidraw');
    return table?.[drawLv] ?? table;
  }

  getFaQiPlanCfg(id: number): Partial<Row<'faqiplanslot'>> {
    return this.getData('faqiplanslot')?.[id] ?? {};
  }
}
