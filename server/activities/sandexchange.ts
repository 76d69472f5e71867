import { CLOTH, GOLD_SAND, MIND_PAGE, SOUL_STONE, STAR_STONE } from '#data/goods';
import { exchange, trades } from '#server/activitykinds/exchanges';

/** Exchanges sand from the gold mine for goods. */
export default exchange({
  control: {
    activity: 13001,
    tp: 30,
    indexType: 101,
    bianhao: 4,
    needLevel: 20,
    activity_name: '金砂换宝',
    desc: '积沙成塔，四宝任选',
    activity_icon: 'activity/activity_2030',
    picture_resources: 'activity/activity_1030',
  },
  from: 8,
  days: 28,
  every: 28,
  cases: trades([
    {
      name: '四宝任选其一',
      cost: [GOLD_SAND, 20],
      times: 4,
      quality: 5,
      isOptional: true,
      goods: [
        [STAR_STONE, 30],
        [CLOTH, 40],
        [MIND_PAGE, 20],
        [SOUL_STONE, 20],
      ],
    },
    { name: '星辰石', cost: [GOLD_SAND, 10], times: 2, goods: [[STAR_STONE, 15]] },
    { name: '流云锦', cost: [GOLD_SAND, 10], times: 2, goods: [[CLOTH, 20]] },
    { name: '心法残页', cost: [GOLD_SAND, 10], times: 2, goods: [[MIND_PAGE, 10]] },
    { name: '铸魂石', cost: [GOLD_SAND, 10], times: 2, goods: [[SOUL_STONE, 10]] },
  ]),
});
