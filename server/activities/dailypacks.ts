import { packs } from '#server/activitykinds/packs';

/** They stand on the screen of recharges. */
export default packs({
  control: {
    activity: 230001,
    tp: 16,
    indexType: 9900,
    needLevel: 4,
    activity_name: '每日特惠',
    desc: '每日更新，先到先得',
    activity_icon: 'activity/activity_2002',
    picture_resources: 'activity/activity_1002',
    time_type: 0,
  },
  days: 1,
  every: 1,
  offers: [
    [2301, 1],
    [2302, 2],
    [2303, 2],
    [2304, 1],
  ],
});
