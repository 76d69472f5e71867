import type { BattleMode } from '#battle/entry/battlemode';
import { levelmanager } from '#battle/mainline/levelmanager';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { insist } from '#net/link/insist';

/** The obtain way to the slots of instruments. */
const INSTRUMENTS = 49;
const KINDS = ['', '普通', '精英'];

/** The stages of the story. What other modes leave out works as it does here. */
export const mainLine: BattleMode = {
  type: GATHER_BATTLE_TYPE.主线关卡,
  name: '主线',
  map: ({ mapId }) => levelmanager.instance.getMapCfgData(mapId),
  opening({ ID = 0 }) {
    const { chapterName, chapter, map } = levelmanager.instance.getMapCfgData(ID)!;
    return [chapterName, `${chapter}-${map}`];
  },
  settle({ mapId, progress, isWon, kills }) {
    insist('MainLine', 'callSettlement', mapId, progress, Number(isWon), kills);
  },
  opens({ ID = 0 }) {
    const slots = clientdb.instance.rows('faqiSlot').flatMap((kind) => Object.values(kind));
    const hasSlot = slots.some(({ openMap }) => openMap === ID);
    return hasSlot && ID > levelmanager.instance.getCurMapId() ? { words: '法器添新位', way: INSTRUMENTS } : undefined;
  },
  title({ ID = 0 }) {
    const { type, chapter, map } = levelmanager.instance.getMapCfgData(ID)!;
    return `${KINDS[type]}  第${chapter}章  第${map}关`;
  },
};
