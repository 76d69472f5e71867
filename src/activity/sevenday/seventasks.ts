import { missionGoal } from '#activity/missions/missiongoal';
import { activitymamanager } from '#activity/running/activitymamanager';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { OPEN, TAKEN } from '#data/goalstate';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { DAY } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';
import { costs } from '#data/tools/costs';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, MissionProgress } from '#net/link/protocol';
import { recordOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { missionState } from '#ui/rewards/columns';
import { leaf, present } from '#ui/rewards/leads';
import type { Pack } from '#ui/rewards/packrow';
import type { Goal } from '#ui/rewards/progressrow';

export type SevenTask = Row<'sevenday'> & { progress: MissionProgress };

const DAYS = 7;
const { T_LOGIN_DAY } = commondefine;
const activities = activitymamanager.instance;
const tool = commontool.instance;

/** How many days of the event have begun. */
export function openDays({ to_end_time }: ActivityControlRecord): number {
  const left = tool.getActivityTime(to_end_time) - ask.serverTime();
  return Math.min(DAYS, DAYS + 1 - Math.ceil(left / DAY));
}

/** Whether a day of it has begun; if not, the player is told. */
export function hasBegun(event: ActivityControlRecord, day: number): boolean {
  const isOpen = day <= openDays(event);
  if (!isOpen) tipsmanager.instance.refuse('暂未开启');
  return isOpen;
}

/** Whether a task of the days so far is done, or a box reached. */
export function isSevenDayPrize(id: number, extra: number): boolean {
  const activity = activities.getActivityConfigByID(id);
  if (!activity) return false;
  const today = openDays(activity);
  const tasks = Object.entries(activities.getSevenDayByAcitivityID(id)?.data ?? {});
  return (
    tasks.some(([key, { s }]) => s === 1 && Math.floor(Number(key) / 10_000) <= today) ||
    Object.keys(activities.getActivityExtraConfig(extra)).some(
      (box) => activities.getSevenActivityProgressByID(id, extra, Number(box)) === 2,
    )
  );
}

export function tasksOf({ activity }: ActivityControlRecord): SevenTask[] {
  const record = activities.getSevenDayByAcitivityID(activity)?.data ?? {};
  const rows: Row<'sevenday'>[] = Object.values(activities.getActivityCaseConfig(activity));
  return rows.map((row) => ({ ...row, progress: record[row.ID] ?? { v: 0, s: OPEN } }));
}

/** Tasks without a condition are goods at half price. */
export const isOffer = ({ condType }: SevenTask): boolean => !condType;

const goodsOf = (task: SevenTask) => costs(task, 'awardObjID#', 'awardObjNum#', 4);

export function goalOf(event: ActivityControlRecord, task: SevenTask): Goal {
  const { activity, to_end_time } = event;
  const { ID, day, condType, condParam, jump, progress } = task;
  const goods = goodsOf(task);
  const isOver = tool.getActivityTime(to_end_time) <= ask.serverTime();
  const way = clientdb.instance.getData('obtainway')?.[jump];
  const goal = missionGoal(
    {
      condType,
      condParam,
      jump: isOver ? 0 : jump,
      code: way?.code ?? '',
      desc: missionState(condType, progress.v, condParam).title,
      awardObjID: goods.map(({ itemId }) => itemId),
      awardObjNum: goods.map(({ need }) => need),
    },
    progress,
  );
  const byWay = way ? goal.lead : leaf('目标', goal.progress[1]);
  return {
    ...goal,
    lead: condType === T_LOGIN_DAY ? leaf('登录', condParam[0], '天') : byWay,
    locked: day > openDays(event),
    claim() {
      if (hasBegun(event, day)) Server.ActivitySeven.takeAward(activity, ID, 0);
    },
  };
}

export function offerOf(event: ActivityControlRecord, task: SevenTask): Pack {
  const { ID, day, condParam, vipLv = 0, progress } = task;
  const isNoble = ask.vipLevel() >= vipLv;
  const goods = goodsOf(task).map(({ itemId, need }) => ({ id: itemId, count: need }));
  return {
    lead: present(3 + vipLv),
    title: recordOf(goods[0].id)?.getBase().name ?? task.tagName,
    note: vipLv ? `(${text(112024, vipLv)})` : '',
    goods,
    currency: DIAMOND,
    price: condParam[0],
    oldPrice: condParam[1],
    bought: progress.s === TAKEN ? 1 : 0,
    most: 1,
    buy() {
      if (!hasBegun(event, day)) return;
      if (isNoble) Server.ActivitySeven.buyHalf(event.activity, ID);
      else tipsmanager.instance.refuse(text(112027));
    },
  };
}
