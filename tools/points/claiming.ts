import { activitymamanager } from '#activity/running/activitymamanager';
import { kindOf } from '#activity/running/kinds';
import { extrasOf } from '#activity/running/waits';
import { clientdb } from '#data/tables/clientdb';
import { godtaskmanager } from '#growth/godtask/godtaskmanager';
import { Server } from '#net/link/csdefmanager';
import { chatmanager } from '#social/chat/chatmanager';
import { friendmanager } from '#social/friends/friendmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { idsIn, type Thumb, upTo } from './thumb';

const db = clientdb.instance;
const activities = activitymamanager.instance;
const READY = 1;
const readyIn = (tasks: Record<string, { s: number }> = {}) => idsIn(tasks).filter((id) => tasks[id].s === READY);

/** Takes all that the buttons of the home screen hold. */
export async function claim(thumb: Thumb): Promise<void> {
  await thumb.press(() => Server.Onhook.hookAward());
  await thumb.press(() => Server.AwardCenter.oneTakeAward());
  await thumb.often(() => [() => Server.NewbieTask.takeAward()]);
  await thumb.each(db.rows('knightreward'), ({ ID }) => Server.MainLine.callTakeKnightReward(ID));
  await people(thumb);
  await tasks(thumb);
  await thumb.press(() => Server.ActivityDaily.takeVipDailyAward());
  const hasPack = systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.RECHARGE, { page: 2 });
  if (hasPack) await thumb.press(() => Server.ActivityDaily.buyVipWeeklyAward(0));
  for (const { tp, activity } of activities.all) {
    if (kindOf(tp)?.waits?.(activity)) await kinds[tp]?.(thumb, activity);
  }
}

async function people(thumb: Thumb): Promise<void> {
  await thumb.press(() => Server.Friend.queryAskDB());
  await thumb.each(friendmanager.instance.getAskList(), ({ ID }) => Server.Friend.agreeAskFor(ID));
  await thumb.press(() => Server.Friend.oneKeySendRecv());
  for (const channel of [1, 2, 10]) chatmanager.instance.markRead(channel);
}

async function tasks(thumb: Thumb): Promise<void> {
  const { missionDB } = activities.getDailyData();
  await thumb.each(readyIn(missionDB.data), (id) => Server.ActivityMission.takeAward(id));
  await thumb.each(db.rows('activitymissionscore'), ({ ID }) => Server.ActivityMission.takeBox(ID));
  const achieved = () => readyIn(activities.getDailyData().achieveDB.data);
  await thumb.eachOften(achieved, (id) => Server.ActivityAchieve.takeAward(id));
  await thumb.often(() => {
    const { godID, godLv, task } = godtaskmanager.instance.getGodTaskDB();
    return readyIn(task).map((id) => () => Server.GodTask.reward(godID, godLv, id));
  });
  for (const { activity, extra } of activities.getActivityConfigByIndexType(103)) {
    const ready = readyIn(activities.getSevenDayByAcitivityID(activity)?.data);
    await thumb.each(ready, (id) => Server.ActivitySeven.takeAward(activity, id, 0));
    await thumb.each(idsIn(activities.getActivityExtraConfig(extra)), (box) =>
      Server.ActivitySeven.progressAward(activity, box),
    );
  }
}

type Claim = (thumb: Thumb, id: number) => Promise<unknown>;

/** A claim for each row, by one of its columns. */
const rowByRow =
  (send: (id: number, key: number) => unknown, column = 'number_1'): Claim =>
  (thumb, id) =>
    thumb.each(Object.values(activities.getActivityCaseConfig(id)), (row) => send(id, row[column]));

/** By the kinds of activities. */
const kinds: Record<number, Claim> = {
  1: (thumb, id) => thumb.press(() => Server.ActivityDaily.checkNormal(id, 0)),
  2: rowByRow((id, day) => Server.ActivityDaily.takeLoginGift(id, day)),
  6: rowByRow((id, key) => Server.ActivityDaily.takeJoinTimeAward(id, key, 0)),
  17: rowByRow((id, level) => Server.ActivityDaily.takeRoleLevelGift(id, level), 'level'),
  18: rowByRow((id, key) => Server.ActivityDaily.takeBountyToken(id, key)),
  23: (thumb) =>
    thumb.each(activities.getLimitedDB(), (gift) =>
      Server.Topup.usePaidCurrencyToBuy(db.getGiftRewardByGiftPack(gift.id)!.cost, 12301, gift.id),
    ),
  async 24(thumb, id) {
    await thumb.often(() => [() => Server.ActivityTurn.turn(id)]);
    await thumb.press(() => Server.ActivityTurn.reward(id));
  },
  26: rowByRow((id, day) => Server.ActivityDaily.takeLoginGift(id, day)),
  32: (thumb, id) => thumb.press(() => Server.ActivityPuzzle.exchange(id)),
  33: rowByRow((id, key) => Server.ActivityDaily.takeConditionMapFund(id, key)),
  async 37(thumb, id) {
    await thumb.press(() => Server.ActivityDaily.dailyOptionalChooseItem(id, [1, 2, 3, 4]));
    await thumb.press(() => Server.ActivityDaily.dailyOptionalFreeReward(id));
    await thumb.press(() => Server.ActivityDaily.dailyOptionalScoreReward(id));
  },
  104: (thumb) => thumb.press(...upTo(3).map(() => () => Server.ActivityDaily.digGoldMine())),
  105: (thumb, id) => thumb.press(() => Server.ActivityFirstRecharge.reward(id, 1, 1)),
  async 115(thumb, id) {
    await thumb.often(() => [() => Server.ActivityDraw.draw(id, 0)]);
    await thumb.each(Object.values(extrasOf(id)), (box) => Server.ActivityDraw.takeScoreReward(id, box.number_1));
  },
  async 116(thumb, id) {
    for (let floors = 0; floors < 20 && kindOf(116)!.waits!(id); floors++) {
      const { level } = activities.getFlopDB(id)!;
      const { selectItem1, selectNum1 } = extrasOf(id)[level];
      await thumb.press(() => Server.Flop.choose(id, selectItem1[0], selectNum1[0]));
      await thumb.each(upTo(10), (card) => Server.Flop.flop(id, card));
      await thumb.press(() => Server.Flop.next(id));
    }
  },
  303: (thumb, id) => thumb.often(() => [() => Server.ThemeAct.drawLimited(id, 0)]),
  304: rowByRow((id, key) => Server.ThemeAct.takeThemeAward(id, key)),
  309: rowByRow((id, key) => Server.ActivityDaily.takeCostFundRebate(id, key)),
  320: rowByRow((id, key) => Server.ActivityDaily.takeSerialMission(id, key)),
};
