import { DIAMOND, FATE_LOT, INSTRUMENT_LOT } from '#data/goods';
import type { Activity } from '#server/activitykinds/calendar';
import { deeds } from '#server/activitykinds/deeds';
import type { Goods } from '#server/base/role';

/** Instruments with their chance in millionths. */
const pool = [
  ...[233001, 233002, 233003, 233004, 233005].map((id) => [id, 150_000]),
  ...[234001, 234002, 234003, 234004, 234005].map((id) => [id, 34_000]),
  ...[235001, 235003, 235005].map((id) => [id, 22_000]),
  [236001, 12_000],
  [237001, 2000],
];

/** Rewards by the number of draws that they need. */
const rewards: Record<number, Goods> = {
  10: [FATE_LOT, 2],
  30: [FATE_LOT, 4],
  60: [DIAMOND, 300],
  100: [FATE_LOT, 10],
  150: [DIAMOND, 800],
  200: [236001, 1],
};

const ID = 32101;

export default {
  control: { activity: ID, tp: 321, activity_name: '初入仙门' },
  days: 7,
  /** `prog`: draws; `extReward`: the rewards that can be taken, by their number of draws. */
  fresh: () => ({ prog: 0, extReward: [] }),
  /** Its tickets are of no use afterwards: the role gets those of the card pool for them. */
  left(role) {
    const waiting: Goods[] = deeds.get(role, ID).extReward.map((step: number) => rewards[step]);
    const spare = role.count(FATE_LOT);
    if (spare) waiting.push([FATE_LOT, spare]);
    return waiting.map(([id, count]) => [id === FATE_LOT ? INSTRUMENT_LOT : id, count]);
  },
  ended: (role) => role.pay([[FATE_LOT, role.count(FATE_LOT)]]),
  cases: {
    1: {
      ticketId: FATE_LOT,
      ticketNum: [1, 10, 30],
      itemId: DIAMOND,
      itemNum: [100, 1000, 3000],
      freeTime: 0,
      drawFaqi: [237001, 236001, 235001],
      faqi: pool.map(([id]) => id),
      faqiWeight: pool.map(([, weight]) => weight),
      instruction: '新入仙门的道友，七日内可抽取七星剑穗。',
      tabImage: 'newcomer_tab',
      backgroundImage: 'newcomer_bg',
      nameImage: 'newcomer_name',
    },
  },
  extras: Object.fromEntries(
    Object.entries(rewards).map(([draws, [rewardId, rewardNum]]) => [
      draws,
      { gachaNum: Number(draws), rewardId, rewardNum },
    ]),
  ),
} satisfies Activity;
