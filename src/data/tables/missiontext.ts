import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';

export interface MissionNumbers {
  /** Values for the places in the mission's text. */
  values: unknown[];
  prgNum?: number;
  totalNum?: number;
}

const db = clientdb.instance;
const quality = (n: number) => db.getTextByID(100200 + Math.max(1, n));
const both = ([a, b]: number[]): MissionNumbers => ({ values: [a, b] });
const ofQuality = ([count, grade]: number[]): MissionNumbers => ({ values: [count, quality(grade)] });

/** Goal and progress are ids of stages: replaces them by the numbers that players know, if the stages have rows. */
const counted = (of: (id: number) => number | undefined) => (params: number[], progress: number) => {
  const goal = params[0] ? of(params[0]) : undefined;
  return {
    values: [goal ?? 0],
    totalNum: goal ?? params[0],
    prgNum: (progress ? of(progress) : undefined) ?? progress,
  };
};

/** Mission types whose text or numbers follow a rule of their own. */
export const missionRules: Record<number, (params: number[], progress: number) => MissionNumbers> = {
  [commondefine.T_BATTLE_LEVEL]: ([id]) => {
    const row = ask.stage(id);
    return { values: [`(${row?.chapter ?? ''}-${row?.map ?? ''})`] };
  },
  [commondefine.T_BOUNTY_CNT_QUALITY]: ofQuality,
  [commondefine.T_HOLY_WEAR_QUALITY]: ofQuality,
  [commondefine.T_EQUIP_WEAR_QUALITY]: ofQuality,
  [commondefine.T_PET_STRONGMASTER_LEVEL]: both,
  [commondefine.T_EQUIP_STAR_CNT]: both,
  [commondefine.T_LOGIN_DAY_LEVEL]: both,
  [commondefine.T_ITEM_BUY_CNT]: ([id, count]) => ({
    values: [db.getBaseDataByID(id).baseData?.name ?? '', id],
    totalNum: count,
  }),
  [commondefine.T_PET_CALL_QUALITY]: ([grade]) => ({ values: [quality(grade)] }),
  [commondefine.T_ALL_TASK_FINISH]: ([count]) => ({ values: [count] }),
  [commondefine.T_TEAM_THREE_CNT]: counted((id) => ask.teamStage(id)?.mapNumber),
  [commondefine.T_TEAM_ADVANCE_CNT]: counted((id) => ask.stage(id)?.chapter),
  [commondefine.T_ROLE_JINGJIE_LEVEL]: ([level]) => {
    const row = level ? db.getPetLvInfoByLv(level) : null;
    return { values: [row ? db.getState(row.phase, row.stageBig, 0) : ''] };
  },
};
