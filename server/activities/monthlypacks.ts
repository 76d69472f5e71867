import { packs } from '#server/activitykinds/packs';

export default packs({
  control: {
    activity: 12101,
    tp: 21,
    indexType: 102,
    bianhao: 2,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '每月特惠',
    desc: '四周一换，厚礼相迎',
    activity_icon: 'activity/activity_2021',
    picture_resources: 'activity/activity_1021',
  },
  from: 8,
  days: 28,
  every: 28,
  offers: [
    [2321, 2],
    [2322, 1],
  ],
});
