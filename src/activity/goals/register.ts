import type { CountRow } from '#activity/goals/countgoal';
import type { RechargeRow } from '#activity/goals/recharge';
import { addActivities } from '#activity/running/kinds';
import { extrasOf, ofRecord } from '#activity/running/waits';
import type {
  CostFundRecord,
  CountsRecord,
  LevelGiftRecord,
  RechargeRecord,
  SingleRechargeRecord,
} from '#net/link/protocol';
import { isRowOpen } from '#ui/rewards/rowgate';

addActivities({
  3: {
    page: 'activity3',
    waits: ofRecord<RechargeRow, SingleRechargeRecord>(({ complete = {}, awardNum = {} }, rows) =>
      rows.some((row) => {
        const earned = Math.min(complete[row.Recharge_number] ?? 0, row.number_of_times);
        return isRowOpen(row, 'paired') && earned > (awardNum[row.number_1] ?? 0);
      }),
    ),
  },
  4: {
    page: 'activity4',
    waits: ofRecord<RechargeRow, RechargeRecord>(({ accu = 0, awardNum }, rows) =>
      rows.some(
        (row) => isRowOpen(row, 'paired') && awardNum && accu >= row.Recharge_number && !(row.number_1 in awardNum),
      ),
    ),
  },
  6: {
    page: 'activity6',
    waits: ofRecord<CountRow & { number: number }, CountsRecord>((record, rows) =>
      rows.some((row) => !record[row.number_1]?.awardNum && (record[row.number_1]?.accu ?? 0) >= row.number),
    ),
  },
  17: {
    page: 'activity17',
    waits: ofRecord<{ level: number }, LevelGiftRecord>(({ level = 0, take = {} }, rows) =>
      rows.some((row) => level >= row.level && !take[row.level]),
    ),
  },
  309: {
    page: 'costfund',
    waits: ofRecord<CountRow & { condParam: number }, CostFundRecord>(
      ({ accu = 0, value = 0, reward = {} }, rows, id) =>
        accu >= extrasOf(id)[1]?.costNum && rows.some((row) => value >= row.condParam && !reward[row.number_1]),
    ),
  },
});
