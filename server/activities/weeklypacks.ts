import { packs } from '#server/activitykinds/packs';

export default packs({
  control: {
    activity: 11601,
    tp: 16,
    indexType: 102,
    bianhao: 1,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '每周特惠',
    desc: '一周一换，物超所值',
    activity_icon: 'activity/activity_2002',
    picture_resources: 'activity/activity_1002',
  },
  days: 7,
  every: 7,
  offers: [
    [2311, 2],
    [2312, 2],
    [2313, 1],
  ],
});
