import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { OPEN, READY, TAKEN } from '#data/goalstate';
import { commontool } from '#data/tools/commontool';
import type { MissionProgress } from '#net/link/protocol';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { emblem } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';
import { uihelper } from '#ui/uihelper';

/** Columns that missions and achievements have in common. */
interface Mission {
  code: string;
  condType: number;
  condParam: number[];
  desc: string;
  awardObjID: number[];
  awardObjNum: number[];
  jump: number;
}

/** What can be claimed comes first, what was taken last; the others stay in their order. */
export function inOrder<T extends { progress: MissionProgress }>(list: readonly T[]): T[] {
  return [READY, OPEN, TAKEN].flatMap((state) => list.filter(({ progress }) => progress.s === state));
}

/** The contents of a mission's row; `foot`: text below its picture. */
export function missionGoal(mission: Mission, { v, s }: MissionProgress, foot = ''): Omit<Goal, 'claim'> {
  const { code, condType, condParam, desc, awardObjID, awardObjNum, jump } = mission;
  const { prgNum, totalNum } = commontool.instance.getMissionData('', condType, v, condParam);
  return {
    // Each kind of mission has a colour.
    lead: emblem(uihelper.instance.getIconResByCode(code), 2 + (condType % 5), foot),
    title: desc,
    progress: [s === OPEN ? prgNum : totalNum, totalNum],
    goods: awardObjID.map((id, i) => ({ id, count: awardObjNum[i] })),
    taken: s === TAKEN,
    go: jump ? () => follow(jump) : undefined,
  };
}

/** Closes all popups and leads the player to where he can do the mission. */
function follow(wayID: number): void {
  eventmanager.getInstance().emit(UI_EVT.CLEAR_TIP);
  obtainmanager.instance.follow(wayID);
}
