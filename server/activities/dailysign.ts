import { BEAST_CAGE, CHEST_KEY, CLOTH, DIAMOND, GOLD, INSTRUMENT_LOT, STAR_STONE, TREASURE_ORDER } from '#data/goods';
import { dayOf } from '#data/tools/calendar';
import type { Activity, Deed } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import { rows, sendLeft } from '#server/activitykinds/goals';
import type { Goods } from '#server/base/role';
import { demand, price } from '#server/base/rules';

/** By the day of the cycle modulo 7. */
const week: Goods[] = [
  [DIAMOND, 60],
  [DIAMOND, 30],
  [GOLD, 10_000],
  [CLOTH, 20],
  [DIAMOND, 30],
  [CHEST_KEY, 1],
  [STAR_STONE, 20],
];
const DAYS = 30;

const cases = rows(
  Array.from({ length: DAYS }, (_, i) => [{ number_days: i + 1, Display: 1 }, week[(i + 1) % week.length]]),
);
const extras = rows([
  [{ number_days: 7 }, [INSTRUMENT_LOT, 3]],
  [{ number_days: 14 }, [BEAST_CAGE, 2]],
  [{ number_days: 21 }, [TREASURE_ORDER, 1]],
  [{ number_days: 28 }, [DIAMOND, 100]],
]);

const goodsOf = (row: Deed) => price(row, 'rewardid#', 'reward_number#');
const name = '每日签到';

export default {
  control: {
    activity: 10101,
    tp: 1,
    indexType: 105,
    activity_name: name,
    desc: '日日签到，月月有礼',
    activity_icon: 'plate/calendar@4',
    time_type: 0,
  },
  from: 8,
  cases,
  extras,
  /** All signatures, the last one's time, the boxes that were opened, and the cycles that are over. */
  fresh: () => ({ checkNormal: 0, normalTime: 0, dayAward: [], cycles: 0 }),

  /** A cycle is over on the day after its last signature: what is left in its boxes comes by letter. */
  newDay(role, id) {
    const { checkNormal: total, dayAward, cycles } = deeds.get(role, id);
    if (total < DAYS * (cycles + 1)) return;
    const left = Object.values(extras).filter((box: Deed) => !dayAward.includes(box.number_1));
    sendLeft(role, name, left.flatMap(goodsOf));
    deeds.change(role, id, { dayAward: [], cycles: cycles + 1 });
  },

  requests: {
    checkNormal(role, { control: { activity } }) {
      const { checkNormal: total, normalTime } = deeds.get(role, activity);
      const now = role.world.now();
      demand(!normalTime || dayOf(now) > dayOf(normalTime), 'activity_check_dup');
      deeds.change(role, activity, { checkNormal: total + 1, normalTime: now });
      return { dropData: role.give(goodsOf(cases[(total % DAYS) + 1])) };
    },

    dayNormalReward(role, { control: { activity } }, awardID) {
      const { checkNormal: total, dayAward, cycles } = deeds.get(role, activity);
      const row = extras[awardID];
      demand(row && total - DAYS * cycles >= row.number_days, 'activity_mission_not_completed');
      demand(!dayAward.includes(awardID), 'activity_login_gift_dup');
      deeds.change(role, activity, { dayAward: [...dayAward, awardID] });
      return { dropData: role.give(goodsOf(row)) };
    },
  },
} satisfies Activity;
