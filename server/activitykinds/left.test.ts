import { beforeAll, expect, test } from 'vitest';
import { DIAMOND, FATE_LOT, INSTRUMENT_LOT } from '#data/goods';
import { DAY } from '#data/tools/calendar';
import { type Activity, calendar } from '#server/activitykinds/calendar';
import { deeds, gifts, purchases } from '#server/activitykinds/deeds';
import { offer } from '#server/activitykinds/giftoffers';
import { did, happen } from '#server/base/happenings';
import type { Role } from '#server/base/role';
import { loadTables } from '#server/base/tables';
import { wake } from '#server/modules/day';
import '#server/modules/dispatch';
import { letters } from '#server/player/letters';
import { vip } from '#server/player/vip';
import { newRole } from '#server/testclient';

beforeAll(loadTables);

/** A grown role that has paid before. */
function newPlayer(): Role {
  const role = newRole();
  role.set({ level: 60, isNewPlayer: 0 });
  vip.change(role, { vipExp: 100 });
  wake(role);
  return role;
}

const pass = (role: Role, days: number) => {
  role.world.shift += days * DAY;
  wake(role);
};

/** The goods in the letters with this title. */
const sent = (role: Role, title: string) =>
  Object.values(letters.of(role))
    .filter(({ params }) => decodeURI(String(params?.awardTitle)) === title)
    .map(({ objs }) => objs);

const pay = (role: Role) => happen('paid', role, 98);
const buy = (role: Role, { sells, extras }: Activity) => sells!(role, 0, extras![1].cost);

/** For each activity: leaves a reward there, and what the letter has to contain, where that is checked. */
const reached: Record<number, [reach: (role: Role, activity: Activity) => unknown, goods?: object]> = {
  2401: [() => {}],
  3201: [(role) => deeds.change(role, 3201, { cards: { 1: { id: 2, lock: 0 }, 2: { id: 2, lock: 1 } } }), { 10032: 1 }],
  10101: [(role) => deeds.change(role, 10101, { checkNormal: 30, dayAward: [1, 2, 4] })],
  10201: [() => {}],
  10301: [() => {}],
  10311: [pay],
  10402: [pay],
  10601: [(role) => did(role, 'catch', 8)],
  11401: [pay],
  11501: [(role) => deeds.change(role, 11501, { score: 100, rewarded: [1] }), { [DIAMOND]: 20, [INSTRUMENT_LOT]: 3 }],
  11901: [pay, { [DIAMOND]: 300 }],
  12301: [(role) => offer(role, gifts, 2401)],
  12501: [pay],
  12601: [() => {}],
  12901: [pay, { [DIAMOND]: 960 }],
  13101: [buy],
  13701: [(role) => purchases.change(role, 13701, { score: 30 }), { [DIAMOND]: 20 }],
  30401: [(role) => did(role, 'victory', 20)],
  30901: [
    (role) => {
      happen('spent', role, DIAMOND, 300);
      did(role, 'instrument draw', 50);
    },
  ],
  32001: [(role) => did(role, 'victory', 5)],
  32101: [
    (role) => {
      deeds.change(role, 32101, { extReward: [60, 100] });
      role.give([[FATE_LOT, 5]]);
    },
    { [DIAMOND]: 300, [INSTRUMENT_LOT]: 15 },
  ],
  260001: [
    (role, pass) => {
      did(role, 'merit', 85);
      buy(role, pass);
    },
  ],
};

const isFor = ({ control }: Activity) => control.activity in reached;

test.each(calendar.filter(isFor).map((one) => [one.control.activity_name, one] as const))(
  '%s: what was reached and not taken comes by letter, once',
  (name, activity) => {
    const [reach, goods] = reached[activity.control.activity];
    const role = newPlayer();
    pass(role, (activity.from ?? 1) - 1);
    reach(role, activity);
    pass(role, 40);
    const first = sent(role, name);
    expect(first).toEqual([goods ?? expect.anything()]);
    expect(Object.keys(first[0])).not.toEqual([]);
  },
);

/** They buy or choose; all other requests take a reward. */
const TRADES = ['exchangeObject', 'superSaleChoosePet'];

test('whoever has rewards to take, and an end, says what is left there', () => {
  const takes = ({ requests = {} }: Activity) => Object.keys(requests).some((name) => !TRADES.includes(name));
  const silent = calendar.filter((one) => one.days && takes(one) && !one.left && !isFor(one));
  expect(silent.map(({ control }) => control.activity_name)).toEqual([]);
});

test('the privilege card pays for days on which nobody came, too, and for no more than thirty', () => {
  const role = newPlayer();
  vip.change(role, { privilege: { remainDay: 30, buyDay: role.world.now() } });
  pass(role, 3);
  pass(role, 40);
  expect(sent(role, '特权卡每日礼')).toEqual([{ [DIAMOND]: 60 }, { [DIAMOND]: 540 }]);
});
