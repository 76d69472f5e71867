import { DIAMOND } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { goals, rows } from '#server/activitykinds/goals';
import { demand } from '#server/base/rules';

const LEVEL = 1005;
const COLUMNS = ['reward#', 'num#'] as const;
const [ID, PACK] = [11021, 4200098];

/** Diamonds at each ten levels, from 20 on. */
const pays = [100, 150, 150, 200, 200, 250, 300, 300, 350, 450];

export default goals({
  control: {
    activity: ID,
    tp: 102,
    indexType: 102,
    bianhao: 6,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '成长基金',
    desc: '一次投入，步步回报',
    activity_icon: 'activity/activity_2102',
    picture_resources: 'activity/activity_1102',
    time_type: 0,
  },
  cases: rows(
    pays.map((count, i) => [{ ID: i + 1, number: i + 1, condType: LEVEL, condParam: [20 + 10 * i] }, [DIAMOND, count]]),
    COLUMNS,
  ),
  extras: { 1: { cost: PACK } },
  fresh: (role) => ({ buy: [], fund: role.record.level, fundRebate: {} }),
  levelUp: (role, id) => deeds.change(role, id, { fund: role.record.level }),
  sells(role, _, topupID) {
    demand(topupID === PACK, 'topup_illegal_topupid');
    demand(!deeds.get(role, ID).buy.length, 'activity_fund_already');
    deeds.change(role, ID, { buy: [PACK] });
    return [];
  },

  claim: 'takeFundRebate',
  by: 'ID',
  rewards: COLUMNS,
  isReached: ({ buy, fund }, { condParam: [level] }) => buy.length > 0 && fund >= level,
  isTaken: ({ fundRebate }, row) => !!fundRebate[row.ID],
  take: ({ fundRebate }, row) => ({ fundRebate: { ...fundRebate, [row.ID]: 1 } }),
});
