import { BEAST_CAGE, CHEST_KEY, CLOTH, DIAMOND, GOLD, INSTRUMENT_LOT, MIND_PAGE } from '#data/goods';
import { exchange, trades } from '#server/activitykinds/exchanges';

/** The shop's goods, a sixth cheaper. */
export default exchange({
  control: {
    activity: 10502,
    tp: 5,
    indexType: 101,
    bianhao: 5,
    activity_name: '铜钱集市',
    desc: '一周集市，便宜六分之一',
    activity_icon: 'activity/activity_2005',
    picture_resources: 'activity/activity_1005',
  },
  from: 15,
  days: 7,
  every: 28,
  cases: trades([
    { name: '流云锦', cost: [GOLD, 50_000], before: 60_000, times: 2, goods: [[CLOTH, 40]] },
    { name: '心法残页', cost: [GOLD, 50_000], before: 60_000, times: 2, goods: [[MIND_PAGE, 18]] },
    { name: '法器灵签', cost: [DIAMOND, 75], before: 90, times: 5, quality: 5, goods: [[INSTRUMENT_LOT, 1]] },
    { name: '灵兽笼', cost: [DIAMOND, 100], before: 120, times: 3, quality: 5, goods: [[BEAST_CAGE, 1]] },
    { name: '宝箱钥匙', cost: [DIAMOND, 100], before: 120, times: 3, quality: 5, goods: [[CHEST_KEY, 1]] },
  ]),
});
