import { gearlookups } from '#data/tables/gearlookups';
import type { Row } from '#data/tables/tables';
import { clone } from '#data/tools/clone';
import { costs } from '#data/tools/costs';
import { drawAt } from '#data/tools/drawat';

/**
 * Look-ups with rules of their own, in this file for battles and shops. They return null, 0 or an empty list if nothing
 * is found.
 */
export class lookups extends gearlookups {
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

  // --- shops, draws, ads

  /** For each draw type of a shop, the row that applies at this player level. */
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
    return this.rows('giftPack').find((gift) => Number(gift.ID) === id) ?? null;
  }

  /** Price of the `count`th purchase; the last row also applies to all later ones. */
  getCostCountByTypeAndTime(costType: number, count: number): number {
    return this.rows('costcount').findLast((row) => row.costType === costType && row.count <= count)?.cost ?? 0;
  }

  getAdRewardTotalNum(): number {
    return Math.max(0, ...this.rows('adprogress').map((row) => row.progress));
  }
}
