import { GOLD } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { type Activity, calendar, roundAt } from '#server/activitykinds/calendar';
import { SCORE } from '#server/activitykinds/scores';
import type { Goods } from '#server/base/role';
import { price } from '#server/base/rules';
import { rows, setting } from '#server/base/tables';
import { PRAISES, THANKS } from '#server/modules/Rank';
import { type Player, pairs } from './player';

const db = clientdb.instance;

type Source = (player: Player) => Goods[];

const share = (goods: readonly Goods[], part: number) => goods.map(([id, count]): Goods => [id, part * count]);
const awards = (list: { awardObjID: number[]; awardObjNum: number[] }[]) =>
  list.flatMap((row) => pairs(row.awardObjID, row.awardObjNum));

/** For goals that a player who comes every day reaches by the end of a round: the mean per day. */
const evenly =
  (id: string, count: string) =>
  ({ cases, days = 1 }: Activity): Goods[] =>
    share(
      Object.values(cases).flatMap((row) => price(row, id, count)),
      1 / days,
    );

/** What a day of each kind of activity brings on average to a player who comes every day and pays nothing. */
const kinds: Record<number, (activity: Activity, day: number, player: Player) => Goods[]> = {
  /** Sign-in, by the day of its cycle. */
  1: ({ cases }, day) => {
    const row = Object.values(cases).find((one) => one.Display === 1 && one.number_days === 1 + ((day - 1) % 30));
    return row ? price(row, 'rewardid#', 'reward_number#') : [];
  },

  /** Gifts of the login days. */
  2: ({ cases }, day) => price(cases[day], 'rewardid#', 'reward_number#'),

  6: evenly('rewardid#', 'reward_number#'),

  /** Gifts for levels. */
  17: ({ cases }, _, player) =>
    Object.values(cases)
      .filter((gift) => player.isNew(({ level }) => level >= gift.level))
      .flatMap((gift) => price(gift, 'rewardID#', 'rewardNum#')),

  18: evenly('rewardID#', 'rewardNum#'),

  /** Packs of the day: those that cost nothing. */
  16: ({ cases }) =>
    rows('giftPack')
      .filter((pack) => Object.values(cases).some(({ giftId }) => giftId === pack.ID))
      .filter((pack) => !rows('topup_giftpack').find(({ ID }) => ID === pack.cost)?.cost)
      .flatMap((pack) => price(pack, 'item#', 'num#')),

  /** The wheel is emptied in a round, and opens its chest. */
  24: ({ cases, extras, days = 1 }) => {
    const cells = Object.values(cases).map(({ reward, num }): Goods => [reward, num]);
    return share([...cells, ...price(extras![1], 'reward#', 'num#')], 1 / days);
  },

  26: ({ cases }, day) => price(cases[day], 'rewardid#', 'reward_number#'),

  /** The free digs of the gold mine. */
  104: () => [[GOLD, 12_000]],

  /** All tasks and boxes of a day in the first week. */
  103: ({ cases, extras, days = 1 }, day) => {
    const tasks = Object.values(cases).filter((task) => task.condType && task.day === day);
    const boxes = Object.values(extras!).filter(({ progress }) => Math.ceil((days * progress) / 100) === day);
    return [
      ...tasks.flatMap((task) => price(task, 'awardObjID#', 'awardObjNum#')),
      ...boxes.flatMap((box) => price(box, 'rewardID#', 'rewardNum#')),
    ];
  },

  /** Lanterns that each day brings, and the boxes for as many draws. */
  115: ({ cases, extras, days = 1, daily }) => {
    const list = (name: string) =>
      [1, 2, 3].flatMap((n) => cases[`draw_dropid_${name}${n}`].value.split(';').map(Number));
    const weights = list('weight');
    const sum = weights.reduce((total, weight) => total + weight);
    const [[, lanterns]] = daily!;
    const boxes = Object.values(extras!).filter((row) => row.rewardType === 1 && row.param1 <= SCORE * lanterns * days);
    return [
      ...pairs(list('awardid'), list('awardNum')).flatMap((one, i) => share([one], (lanterns * weights[i]) / sum)),
      ...boxes.flatMap((box) => share(price(box, 'rewardid#', 'reward_number#'), 1 / days)),
    ];
  },

  304: evenly('rewardid#', 'reward_number#'),
  320: evenly('rewardID#', 'rewardNum#'),

  /** The tower: half of a floor's cards are turned before the chosen one shows. */
  116: ({ extras, daily }) => {
    const floors = Object.values(extras!).map(({ costNum, selectItem1, selectNum1, ...floor }) => {
      const [chosen, fixed] = [pairs(selectItem1, selectNum1), price(floor, 'fixItem#', 'fixNum#')];
      return {
        cost: costNum * (1 + fixed.length / 2),
        goods: [...share(chosen, 1 / chosen.length), ...share(fixed, 1 / 2)],
      };
    });
    const climb = floors.reduce((sum, { cost }) => sum + cost, 0);
    return share(
      floors.flatMap(({ goods }) => goods),
      daily![0][1] / climb,
    );
  },
};

const active = (activity: Activity): Source => {
  const { needLevel = 1, tp } = activity.control;
  return (player) => {
    const { day, level } = player;
    const first = level >= needLevel && roundAt(activity, day);
    return (first && kinds[tp]?.(activity, 1 + day - first, player)) || [];
  };
};

/** Where goods come from besides stages and the idle chest: what each source brings a player on a day. */
export const sources: Record<string, Source> = {
  'daily supplies': ({ level }) =>
    rows('dailysupply')
      .filter(({ playerLv }) => playerLv <= level)
      .flatMap((row) =>
        pairs(
          row.itemId,
          row.itemNum.map((count) => count + row.perLevel * level),
        ),
      ),

  missions: ({ level }) =>
    awards(
      [...rows('activitymission'), ...rows('activitymissionscore')].filter(
        (row) => row.levelMin <= level && level <= row.levelMax,
      ),
    ),

  /** A step counts as done when the next one appears. */
  achievements: (player) => {
    const steps = rows('activityachieve');
    const next = (ID: number) => steps.find(({ lastID }) => lastID === ID)?.needLevel ?? Infinity;
    return awards(steps.filter(({ ID }) => player.isNew(({ level }) => next(ID) <= level)));
  },

  praises: ({ level }) => (level < setting('open_lv_rank') ? [] : share(THANKS, PRAISES)),

  /** On Sundays, but for the first two, a large gift opens the second of the guild's boxes. */
  'guild boxes': ({ day, level }) => {
    if (day % 7 || day <= 14 || level < setting('open_lv_guild')) return [];
    const [gift, box] = [rows('guildcharge')[2], rows('guildlevel')[0]];
    return [[gift.needId, -gift.needCount], ...pairs(box.chargeRewardItem2, box.chargeRewardCount2)];
  },

  /** A level takes about two days there, and one suits two levels of the role. */
  altar: ({ level }) => {
    const row = rows('godtask')[Math.floor((level - setting('open_lv_godtask')) / 2)];
    return row ? share(price(row, 'taskReward#', 'rewardNum#'), 1 / 2) : [];
  },

  'team stages': (player) => (player.opens(180002) ? price(db.rows('knightreward')[0], 'reward#', 'rewardNum#') : []),

  'VIP level 0': () => price(rows('vipreward')[0], 'reward#', 'num#'),

  ...Object.fromEntries(calendar.map((activity) => [activity.control.activity_name, active(activity)])),
};
