import { packs } from '#server/activitykinds/packs';

export default packs({
  control: {
    activity: 12701,
    tp: 27,
    indexType: 102,
    bianhao: 7,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '限时折扣',
    desc: '七日惠礼，过时不候',
    activity_icon: 'activity/activity_2027',
    picture_resources: 'activity/activity_1027',
  },
  from: 15,
  days: 7,
  every: 28,
  offers: [
    [2351, 2],
    [2352, 2],
    [2353, 1],
  ],
});
