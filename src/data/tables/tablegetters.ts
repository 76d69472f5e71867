import type { Tables } from '#data/tables/tables';
import type { Entry } from '#data/tables/tablestore';
import { tabletexts } from '#data/tables/tabletexts';

/** Look-ups that give a whole table. */
const whole = {
  getControlConfig: 'control',
  getActivetasklevel: 'activetasklevel',
  getActivecruise: 'activecruise',
  getBattlegroup: 'battlegroup',
  getItemList: 'item',
  getMissionDesc: 'missiondesc',
  getTopUP: 'topup',
  getTopupGiftPack: 'topupgiftpack',
  getTransform: 'transform',
  getGongfa: 'gongfa',
  getMapDataConfig: 'mapdata',
  getMapRewardTab: 'maprewarddata',
  getRollNameConfig: 'rollName',
  getShopMain: 'shopmain',
  getActivityMystery: 'activitymystery',
  getEquipConfig: 'equip',
  getEquipStarlv: 'equipstar',
  getPet: 'pet',
  getArenaDailyRewardConfig: 'arenadailyreward',
  getTerritory: 'territory',
  getGuildJoinSet: 'guildjoinset',
  getGuildFightBoss: 'guildfightboss',
  getFaceConfig: 'face',
  getGuildFight: 'guildfight',
  getZhenfa: 'zhenfa',
  getLimitTimeBoss: 'limittimeboss',
  getLimitTimeBossData: 'limittimebossdata',
  getNewbieTask: 'newbietask',
  getAdProgressCfg: 'adprogress',
} as const;

/** Look-ups that give a table's row by its key. */
const byKey = {
  getCtrlCfgBtName: 'control',
  getBreakCfgByLv: 'petBreak',
  getThoughInfoByLv: 'petThrough',
  getPetLvInfoByLv: 'petlv',
  getBodyCfgByLv: 'petRefiningLv',
  getPointByLv: 'petRefining',
  getSkillByCfgID: 'skill',
  getBuffList: 'buff',
  getAnlLvCfgByLv: 'animallv',
  getItemIsCanBuy: 'shopitem',
  getAdRewardCfgByPoint: 'adreward',
  getWaveCfgByLv: 'goldboss',
} as const;

type Getters = {
  [Name in keyof typeof whole]: () => Tables[(typeof whole)[Name]] | null;
} & {
  [Name in keyof typeof byKey]: (key: number | string) => Entry<Tables[(typeof byKey)[Name]]> | null;
};

class getters extends tabletexts {}
for (const [name, table] of Object.entries(whole)) {
  Object.assign(getters.prototype, {
    [name](this: getters) {
      return this.getData(table);
    },
  });
}
for (const [name, table] of Object.entries(byKey)) {
  Object.assign(getters.prototype, {
    [name](this: getters, key: number | string) {
      return this.getData(table)?.[key] ?? null;
    },
  });
}

/** Look-ups without rules of their own: a table, or one of its rows. */
export const tablegetters = getters as new () => getters & Getters;
