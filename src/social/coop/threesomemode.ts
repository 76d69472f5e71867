import type { BattleMode } from '#battle/entry/battlemode';
import { insist } from '#net/link/insist';
import { BATTLE_OF_THREE } from '#social/coop/battletype';
import { threesomemanager } from '#social/coop/threesomemanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const levels = threesomemanager.instance;

/** A stage of a chapter for three players, each with his own school of skills. */
export const threesomeMode: BattleMode = {
  type: BATTLE_OF_THREE,
  name: '三人组队',
  map: ({ mapId }) => levels.getMapCfgData(mapId),
  opening: ({ ID = 0 }) => {
    const { mapName, mapDec } = levels.getMapCfgData(ID)!;
    return [mapName, mapDec];
  },
  ownPlan: 'threeCapIndex',
  settle({ mapId, progress, isWon, kills }) {
    insist('Threesome', 'callSettlement', mapId, progress, Number(isWon), kills);
  },
  home: SYS_VIEW_ENUM.THREESOME,
  title: ({ ID = 0 }) => `三人组队·${levels.getMapCfgData(ID)!.mapName}`,
};
