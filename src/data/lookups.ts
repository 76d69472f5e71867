import { ask } from '#data/ask';
import { clone } from '#data/clone';
import { commondefine, kindOf } from '#data/commondefine';
import { type ObjectRecord, objectKinds } from '#data/objectkinds';
import { tablegetters } from '#data/tablegetters';
import type { Row, Table } from '#data/tables';

export interface Cost {
  itemId: number;
  need: number;
}

/** Cost columns `<id>1`, `<id>2` ... with their counts; pairs that aren't both above 0 are left out. */
function costs(row: object | null | undefined, id: string, need: string, count: number): Cost[] {
  const cells = (row ?? {}) as Record<string, number>;
  const list: Cost[] = [];
  for (let n = 1; n <= count; n++) {
    const cost = { itemId: cells[id.replace('#', `${n}`)], need: cells[need.replace('#', `${n}`)] };
    if (cost.itemId > 0 && cost.need > 0) list.push(cost);
  }
  return list;
}

/** Kind of object -> its table, and the number that its ids have there. */
const objectRows: Record<number, [table: string, base?: number]> = {
  [commondefine.T_PET]: ['pet'],
  [commondefine.T_SPIRITE]: ['pet', 10000],
  [commondefine.T_EQUIP]: ['equip'],
  [commondefine.T_ITEM]: ['item'],
  [commondefine.T_EQUIP_FRAGMENT]: ['equip', 30000],
  [commondefine.T_HOLY]: ['gongfa'],
  [commondefine.T_HOLY_FRAGMENT]: ['holyfragment'],
  [commondefine.T_AWAKE_ITEM]: ['wakeitem'],
  [commondefine.T_ARTIFACT]: ['artifact'],
  [commondefine.T_MACHA]: ['mecha'],
  [commondefine.T_BATTLE_PET]: ['animal'],
  [commondefine.T_BATTLE_PET_FRAGMENT]: ['animal', 110000],
  [commondefine.T_TREASURE]: ['treasure'],
  [commondefine.T_TREASURE_FRAGMENT]: ['treasurechip'],
};

const currencies = {
  [commondefine.ITEM_GOLD]: 'gold',
  [commondefine.ITEM_DIAMOND]: 'diamond',
  [commondefine.ITEM_DIAMOND_BUY]: 'payDiamond',
  [commondefine.ITEM_HP]: 'hp',
  [commondefine.ITEM_EXP]: 'exp',
} as const;

/** A hero as the skill look-ups need it. */
interface Hero {
  getBase(): Row<'pet'>;
  getAwake(): number;
}

interface ShownSkill {
  skillData: Row<'skillnew'> | null;
  awakeData: Row<'petstarlv'> | null;
}

/** The look-ups that have a rule of their own. Each answers null, 0 or an empty list for what isn't there. */
export class lookups extends tablegetters {
  // --- control values

  getCtrlCfgValueByName(name: string): string {
    return this.getCtrlCfgBtName(name)?.value ?? '';
  }

  getGrowBase(n: number): number | undefined {
    const row = this.getCtrlCfgBtName(`pet_grow_base${n}`);
    return row ? Number(row.value) : undefined;
  }

  /** Items that give hero experience, the smallest first. */
  getExpPets(): { ID: number; expSupport: number }[] {
    const numbers = (name: string) => this.getCtrlCfgValueByName(name).split(';').filter(Boolean).map(Number);
    const support = numbers('pet_exp_pet_value');
    return numbers('pet_exp_pet_id')
      .map((ID, i) => ({ ID, expSupport: support[i] }))
      .sort((a, b) => a.expSupport - b.expSupport);
  }

  isExpPet(id: number): boolean {
    return this.getExpPets().some((pet) => pet.ID === id);
  }

  // --- objects of any kind

  /** A copy of an object's row, and its kind. */
  // biome-ignore lint/suspicious/noExplicitAny: the row's table depends on the id
  getBaseDataByID(id: number): { baseData: any; types: number } {
    const types = kindOf(id);
    const owned = objectKinds.get(types)?.row?.(id);
    const [table, base] = objectRows[types] ?? [];
    const row = owned ?? (table && this.getBaseVoById_not_Clone(table, base ? base + (id % 10000) : id));
    return { baseData: clone(row) || null, types };
  }

  /** An object's live record; currencies have the player's count. */
  getDataByID(id: number): ObjectRecord | null {
    const record = objectKinds.get(kindOf(id))?.record?.(id) ?? null;
    const currency = currencies[id as keyof typeof currencies];
    if (currency) record?.setCount(ask.roleVo()?.[currency] ?? 0);
    else if (id === commondefine.ITEM_VIP_EXP) record?.setCount(0);
    return record;
  }

  // --- the role's and the heroes' levels

  getMaxRoleLevel(): number {
    return Number(Object.keys(this.getData('exp') ?? {}).at(-1) ?? 0);
  }

  /** Experience that leads out of a level. */
  getExpForLvup(level: number): number | undefined {
    return this.getData('exp')?.[Math.min(level + 1, this.getMaxRoleLevel())]?.Exp;
  }

  getMaxFireForLv(level: number): number | undefined {
    const table = this.getData('exp');
    return (table?.[level] ?? table?.[1])?.limitAnger;
  }

  getNeedGold(level: number, quality: number, times = 1): number {
    return this.#petLevelSum(`gold${quality}`, level, times);
  }

  getNeedExp(level: number, quality: number, times = 1): number {
    return this.#petLevelSum(`exp${quality}`, level, times);
  }

  /** One level, or five in a row; positions count from 0, levels from 1. */
  #petLevelSum(column: string, level: number, times: number): number {
    const first = Math.min(level, ask.maxPetLevel() - 1);
    let sum = 0;
    for (let at = first; at < first + (times === 1 ? 1 : 5); at++) {
      sum += this.getData('petlevel')?.[at]?.[column as 'gold1'] ?? 0;
    }
    return sum;
  }

  getTrainCoefficient(level: number): number | undefined {
    return this.getData('petlevel')?.[level - 1]?.culture;
  }

  getGradeNeed(gradeType: number, gradeTime: number) {
    return this.find('petgrade', { gradeType, gradeTime });
  }

  /** The rows of the eight levels up to this one; `undefined` stands for a missing row. */
  getBreakListByLv(level: number): (Row<'petBreak'> | undefined)[] {
    return Array.from({ length: 8 }, (_, i) => this.getData('petBreak')?.[level - 7 + i]);
  }

  // --- awakening and skills of heroes

  getStarLv(petId: number, awake: number) {
    return this.find('petstarlv', { petId, awake });
  }

  #stars(petId: number): Row<'petstarlv'>[] {
    return this.rows('petstarlv').filter((row) => row.petId === petId);
  }

  getPetMaxStarlv(petId: number): number | undefined {
    const levels = this.#stars(petId).map((row) => row.awake);
    return levels.length ? Math.max(...levels) : undefined;
  }

  getNeedShowAwakeByPetID(petId: number) {
    return this.#stars(petId).filter((row) => row.desc);
  }

  getNeedShowSkillByPetID(pet: Hero | { ID: number }): ShownSkill[] {
    const base: Row<'pet'> | undefined = 'getBase' in pet ? pet.getBase() : this.getDataByID(pet.ID)?.getBase();
    if (!base) return [];
    const list: ShownSkill[] = [base.skill, base.skill1].map((id) => this.#skill(id));
    for (const star of this.#stars(base.ID)) {
      const shown = this.#skill(star.skill1 || star.skill2, star);
      if (star.isOpen === 1 && shown.skillData) list.push(shown);
    }
    return list;
  }

  /** The hero's present skill and the one that the next awakening with a skill brings. */
  getAwakeViewShowSkillByPetData(pet: Hero): { skillList: (ShownSkill | null)[]; desc: string | null } {
    const base = pet.getBase();
    const stars = this.#stars(base.ID);
    const awake = pet.getAwake();
    const next = stars.find((star) => star.awake > awake && (star.skill1 || star.skill2));
    const following = stars.find((star) => star.awake === awake + 1);
    const desc = following !== next && following?.desc ? following.desc : null;
    const slot = next && !next.skill1 ? 'skill2' : 'skill1';
    const now = next && stars.filter((star) => star.awake <= awake && star[slot]).at(-1);
    const current = now ? this.#skill(now[slot], now) : this.#skill(slot === 'skill1' ? base.skill : base.skill1);
    return { skillList: [current, next ? this.#skill(next[slot], next) : null], desc };
  }

  /** A skill as a star row describes it. */
  #skill(id: number, star: Row<'petstarlv'> | null = null): ShownSkill {
    const skillData = id ? this.getBaseVoById('skillnew', id) : null;
    if (skillData && star) skillData.descr = star.desc;
    return { skillData, awakeData: star };
  }

  /** Heroes of quality 6 and 7 are listed from a role or VIP level on. */
  getPetChallengeList(page: number): Row<'petchallenge'>[] {
    const gates: Record<number, string> = { 6: 'pet_picture_open1', 7: 'pet_picture_open2' };
    const value = (name: string) => Number(this.getCtrlCfgValueByName(name));
    return this.rows('petchallenge').filter((row) => {
      const pet = this.getData('pet')?.[row.lockPetID];
      if (row.pageNum !== page || !pet) return false;
      const gate = gates[pet.quality];
      return !gate || (ask.roleVo()?.level ?? 0) >= value(gate) || ask.vipLevel() >= value(`${gate}_vip`);
    });
  }

  // --- battle skills, buffs, monsters

  getSkillCfg(skillID: number, level: number): Row<'skill'> | null {
    return clone(this.getData('skillList')?.[skillID]?.[level]) ?? null;
  }

  getBuffData(buffID: number, level: number) {
    return this.getBuffList(buffID)?.[level] ?? null;
  }

  /** A block of at most 50 waves. */
  getGoldBossList(id: number): Row<'goldboss'>[] {
    const table = this.getData('goldboss');
    const start = table?.[id]?.startWave;
    if (!table || start === undefined) return [];
    return Array.from({ length: 50 }, (_, i) => table[start + i]).filter(Boolean);
  }

  getLevelReardListByLv(level: number): { id: number; num: number }[] {
    const row = this.rows('worldbosslvreward').find((one) => one.lvMin <= level && level <= one.lvMax);
    return costs(row, 'reward#', 'num#', 4).map(({ itemId, need }) => ({ id: itemId, num: need }));
  }

  getMiniGamePataData(mapNumber: number, sceneNumber: number) {
    return this.find('patamapdata', { mapNumber, sceneNumber });
  }

  getMiniGamePataMonster(id: number) {
    return this.find('patamonster', { id });
  }

  // --- equipment and gems

  /** The highest master level that the equipment's level reaches. */
  getEquipMasterCfgByTypeAndLV(masterType: number, level: number): Row<'equipmaster'> | null {
    const rows = Object.values(this.getData('equipmaster')?.[masterType] ?? {});
    const above = rows.findIndex((row) => row.level > level);
    return (above < 0 ? rows : rows.slice(0, above)).at(-1) ?? null;
  }

  getEquipMasterConfig(kind: number) {
    const table = ['equiplvmaster', 'equipqualitymaster', 'equipstarmaster'][kind - 1];
    return table ? this.getData(table) : null;
  }

  getEquipStrongCost(level: number): Cost[] {
    return costs(this.getData('equiplevel')?.[level + 1], 'costId#', 'costNum#', 2);
  }

  /** Costs differ by the piece's band, a number of two digits. */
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

  getMountsLevelCost(level: number): Cost[] {
    return costs(this.getData('mountslv')?.[level + 1], 'costId#', 'costNum#', 4);
  }

  getWingLevelCost(level: number): Cost[] {
    return costs(this.getData('winglv')?.[level + 1], 'costId#', 'costNum#', 4);
  }

  /** Level codes are 1000 times the stage plus the level; -1 after the last. */
  getMountsHeartNextLv(index: number, code: number): number {
    return this.#nextCode('mountsheart', index, code);
  }

  getWingFlyNextLv(index: number, code: number): number {
    return this.#nextCode('wingfly', index, code);
  }

  getMountsHeartCost(index: number, code: number): Cost[] {
    return this.#codeCost('mountsheart', index, code);
  }

  getWingFlyCost(index: number, code: number): Cost[] {
    return this.#codeCost('wingfly', index, code);
  }

  #nextCode(table: 'mountsheart' | 'wingfly', index: number, code: number): number {
    const stage = Math.floor(code / 1000);
    const top = this.getData(`${table}total`)?.[index + 1]?.[stage];
    const next = top && code % 1000 === top ? [stage + 1, 0] : [stage, (code % 1000) + 1];
    const nextCode = 1000 * next[0] + next[1];
    return this.getData(table)?.[index + 1]?.[next[0]]?.[nextCode] ? nextCode : -1;
  }

  #codeCost(table: 'mountsheart' | 'wingfly', index: number, code: number): Cost[] {
    const next = this.#nextCode(table, index, code);
    return costs(this.getData(table)?.[index + 1]?.[Math.floor(next / 1000)]?.[next], 'costItem#', 'costNum#', 4);
  }

  getFashionActiveCostListByBaseId(fashionId: number): Cost[] {
    return costs(this.getData('fashion')?.[fashionId], 'costItem', 'costNum', 1);
  }

  getFashionStarCostListByBaseId(fashionId: number, star: number): Cost[] {
    const row = this.getData('fashionstar')?.[fashionId]?.[star + 1];
    return [...costs(row, 'costItem#', 'costNum#', 3), ...costs(row, 'generalItem', 'generalNum', 1)];
  }

  /** A star's row; without a star the beast's stars. */
  getAnlStarById(animalId: number, star: number): Row<'tanimalstar'> | undefined;
  getAnlStarById(animalId: number): Table<Row<'tanimalstar'>> | undefined;
  getAnlStarById(animalId: number, star?: number | null) {
    const stars = this.getData('animalstar')?.[animalId];
    return star === undefined || star === null ? stars : stars?.[star];
  }

  /** A stage's row; without a stage the beast's stages. */
  getAnlSoulById(animalId: number, stage: number): Row<'tanimalsoul'> | undefined;
  getAnlSoulById(animalId: number): Table<Row<'tanimalsoul'>>;
  getAnlSoulById(animalId: number, stage?: number) {
    const stages = this.getData('animalsoul')?.[animalId];
    return stage ? stages?.[stage] : (stages ?? {});
  }

  // --- magic instruments: a row; without the second number, or where it has no row, all of the first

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

  // --- shops, draws, ads

  /** For each draw type of a shop the row in force at a role level. */
  getMarketDrawCfgByLv(level: number, shop = 1): Row<'drawTmp'>[] {
    return this.rows('draw').flatMap((rows) => {
      const other = rows.findIndex((row) => row.shop !== shop);
      return drawAt(level, other < 0 ? rows : rows.slice(0, other)) ?? [];
    });
  }

  getMarketDrawCfgByLvAndDrawType(level: number, drawType: number): Row<'drawTmp'> | null {
    return drawAt(level, this.getData('draw')?.[drawType] ?? []) ?? null;
  }

  getShopMainCfgByPageId(pageid: number) {
    return this.find('shopmain', { pageid });
  }

  getGiftRewardByTypeId(id: number): { id: number; count: number }[] {
    const row = this.getData('item')?.[id];
    return row?.previewShowIcon?.map((icon, i) => ({ id: icon, count: row.previewShowCount[i] })) ?? [];
  }

  /** From the gifts that the server sends. */
  getGiftRewardByGiftPack(id: number) {
    const gifts = Object.values<{ ID: number | string }>(this.getData('giftPack') ?? {});
    return gifts.find((gift) => Number(gift.ID) === id) ?? null;
  }

  getCostCountByTypeAndTime(costType: number, count: number): number {
    return this.find('costcount', { costType, count })?.cost ?? 0;
  }

  getAdRewardTotalNum(): number {
    return Math.max(0, ...this.rows('adprogress').map((row) => row.progress));
  }
}

/** The first row that serves the level, or else the highest. */
function drawAt(level: number, rows: Row<'drawTmp'>[]): Row<'drawTmp'> | undefined {
  return rows.find((row) => row.maxLv >= level) ?? rows.find((row) => row.maxLv === rows.at(-1)!.maxLv);
}
