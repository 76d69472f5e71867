import { digsLeft } from '#activity/goldmine/digs';
import { askOnce } from '#activity/redpoints/askonce';
import { activitymamanager } from '#activity/running/activitymamanager';
import { CELLS } from '#activity/wheel/route';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { dayOf } from '#data/tools/calendar';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { isRowOpen } from '#ui/rewards/rowgate';

/** Rows and records of activities: their columns depend on the kind. */
// biome-ignore lint/suspicious/noExplicitAny: each rule knows its own
type Fields = any;
/** Whether something of an activity waits for the player. */
type Rule = (id: number, rows: Fields[]) => boolean;

const activities = activitymamanager.instance;
const held = (id: string | number) => countOf(Number(id));
const extrasOf = (id: number) => activities.getActivityExtraConfig(activities.getActivityConfigByID(id)?.extra ?? 0);
/** A daily claim is open again: the last one was on another day, or there was none. */
const isOpenToday = (claimed?: number) => !claimed || dayOf(ask.serverTime()) > dayOf(claimed);
const SIGN_IN_DAYS = 30;

/** Rules that read what the player did there; nothing waits where there is no record. */
const ofRecord =
  (waits: (record: Fields, rows: Fields[], id: number) => boolean): Rule =>
  (id, rows) => {
    const record = activities.getActivityDB()[id];
    return !!record && waits(record, rows, id);
  };

const signIn = ofRecord(({ checkNormal = 0, normalTime }, rows) => {
  const shown = checkNormal >= SIGN_IN_DAYS ? [1, 3] : [1];
  const next = (checkNormal % SIGN_IN_DAYS) + 1;
  return isOpenToday(normalTime) && rows.some((row) => row.number_days === next && shown.includes(row.Display));
});

/** Something free, or packs that the player has never looked at. */
const packs: Rule = (id) => {
  const bought = activities.getTopupDB()[id];
  return (
    !bought ||
    Object.entries(activities.getActivityCaseConfig(id)).some(([key, { giftId }]) => {
      const topupID = clientdb.instance.getGiftRewardByGiftPack(giftId)?.cost ?? 0;
      return clientdb.instance.getData('topupgiftpack')?.[topupID]?.cost === 0 && !bought.package?.[key];
    })
  );
};

/** Two tracks: what is free, then what was paid for. */
const tracks = (goal: string) =>
  ofRecord(({ accu, state, awardNum = {} }, rows) =>
    rows.some((row) => {
      const stage = awardNum[row.number_1] ?? 0;
      return accu >= row[goal] && (stage === 0 || (stage === 1 && state > 0));
    }),
  );

const card =
  (kind: 1 | 2): Rule =>
  () => {
    const record = activities.getMonthDB()[kind];
    return record?.actDay > 0 && isOpenToday(record.useDay);
  };

const wheel: Rule = (id) => {
  const record = activities.getTurnDB(id);
  return !!record && (record.award.length >= CELLS ? !record.lastAward : record.num > 0);
};

const cards: Rule = (id) => {
  const [first, ...others] = Object.values(activities.getPuzzleDB());
  if (!first) askOnce(id, () => Server.ActivityPuzzle.query(id));
  return !!first && others.every((card) => card.id === first.id);
};

const optional: Rule = (id) => {
  const record = activities.getTopupDB()[id];
  return !record || Object.keys(record).length === 0 || record.reward === 0;
};

const vipDaily: Rule = (_, rows) => {
  const taken = activities.getActVipDB()?.vipDaily;
  const level = playerdata.instance.getMyVipLevel();
  return taken !== undefined && taken !== level && rows.some(({ vip }) => vip === level);
};

const growth = ofRecord(
  ({ buy = [], fund, fundRebate = {} }, rows) =>
    buy.length > 0 && rows.some(({ ID, condParam }) => fund >= condParam[0] && !(ID in fundRebate)),
);

const firstRecharge: Rule = (id) => {
  const { singleNum = {}, accuNum = {} } = activities.getFirstGiftDB()[id] ?? {};
  return [1, 2, 3].some((day) => singleNum[day] <= 0 || accuNum[day] <= 0);
};

/** A row pays so many times; each time that many recharges of its amount, grown with the times, are asked for. */
const recharges = ofRecord(({ topup = {}, received = {} }, rows) => {
  const amounts = Object.values<number>(topup).filter(Number.isFinite);
  return rows.some((row) => {
    const times = received[row.day_num] ?? 0;
    const need = row.Recharge_number * (times + 1);
    return (
      isRowOpen(row, 'strict') &&
      amounts.length > 0 &&
      times < row.number_of_times &&
      amounts.filter((amount) => amount >= need).length >= row.day_num
    );
  });
});

const lottery = ofRecord(({ score, rewarded = {} }, _, id) => {
  const rows: Fields[] = Object.values(extrasOf(id));
  const taken = Object.values(rewarded).map(Number);
  return rows.some((row) => row.rewardType === 1 && score > 0 && score >= row.param1 && !taken.includes(row.number_1));
});

const blessing: Rule = (id) => {
  const floor = activities.getFlopDB(id);
  if (!floor) {
    askOnce(id, () => Server.Flop.query(id));
    return false;
  }
  const step = Object.values<Fields>(extrasOf(id)).find((row) => row.step === floor.level);
  const { cost_item_id } = activities.getActivityCaseConfig(id);
  return !Object.keys(floor.choice ?? {}).length || held(cost_item_id?.value) >= (step?.costNum ?? Infinity);
};

const limitedDraw: Rule = (id) => {
  const { draw_item_id: item, draw_ten_cost: ten, draw_one_cost: one } = activities.getActivityCaseConfig(id);
  return !!item && [ten, one].some((cost) => held(item.value) > Number(cost?.value));
};

const theme: Rule = (id, rows) => {
  const record = activities.getThemeDB()[id];
  return !!record && rows.some((row) => (record[row.number_1]?.v ?? 0) >= row.number && record[row.number_1]?.s !== 2);
};

const spending = ofRecord(
  ({ accu, value = 0, reward = {} }, rows, id) =>
    accu >= extrasOf(id)[1]?.costNum && rows.some((row) => value >= row.condParam && !reward[row.number_1]),
);

const share = ofRecord(
  ({ count, flag }, rows) => rows.length > 0 && !(count > 0 && flag > 0) && !commondefine.IS_SHARE_VIEW,
);

const friends = ofRecord(
  ({ status = {} }, rows) =>
    rows.length > 0 && !commondefine.IS_SHARE_VIEW && [1, 2, 3, 4, 5, 6].some((step) => status[step] <= 1),
);

/** By kind of activity; a kind that isn't here never has a red point. */
const rules: Record<number, Rule> = {
  1: signIn,
  2: ofRecord(({ day, take = [] }, rows) => rows.some(({ number }) => day >= number && !take.includes(number))),
  3: ofRecord(({ complete = {}, awardNum = {} }, rows) =>
    rows.some((row) => (complete[row.Recharge_number] ?? 0) > (awardNum[row.number_1] ?? 0)),
  ),
  4: ofRecord(({ accu, awardNum }, rows) =>
    rows.some((row) => awardNum && accu >= row.Recharge_number && !(row.number_1 in awardNum)),
  ),
  6: ofRecord((record, rows) =>
    rows.some((row) => !record[row.number_1]?.awardNum && (record[row.number_1]?.accu ?? 0) >= row.number),
  ),
  16: packs,
  17: ofRecord(({ level, take = {} }, rows) => rows.some((row) => level >= row.level && !take[row.level])),
  18: tracks('itemNum'),
  19: card(1),
  21: packs,
  22: packs,
  23: () => true,
  24: wheel,
  25: ofRecord(({ accu, awardNum = {} }, _, id) =>
    Object.entries(activities.getActivityCaseConfig(id)).some(
      ([key, row]) => accu >= row.Recharge_number && !awardNum[key],
    ),
  ),
  26: ofRecord(({ day, take = [] }, rows) => Object.keys(take).length < Math.min(day, rows.length)),
  29: card(2),
  31: ofRecord(({ buy_time, reward_time }) => buy_time > 0 && isOpenToday(reward_time)),
  32: cards,
  33: tracks('itemNum'),
  37: optional,
  100: vipDaily,
  102: growth,
  104: () => digsLeft().free > 0,
  105: firstRecharge,
  114: () => activities.getAllActivityConfigByTp(114).some(({ activity }) => isSignActivity114Prize(activity)),
  115: lottery,
  116: blessing,
  303: limitedDraw,
  304: theme,
  309: spending,
  320: tracks('condNum'),
  600: share,
  601: friends,
  602: share,
  603: share,
};

const waits = (rule: Rule | undefined, id: number) =>
  !!rule?.(id, Object.values<Fields>(activities.getActivityCaseConfig(id)));

/** Whether something of this activity waits for the player. */
export const isActivityPrizeByActID = (tp: number, id: number): boolean => waits(rules[tp], id);

/** The same for one of several events of continuous recharges. */
export const isSignActivity114Prize = (id: number): boolean => waits(recharges, id);

/** Whether something waits in a group of activities, as far as the player sees them, or anywhere. */
export function isActivityPrize(group?: number): boolean {
  const list = group === undefined ? activities.all : activities.getActivityConfigByIndexType(group);
  return list.some(({ tp, activity }) => isActivityPrizeByActID(tp, activity));
}
