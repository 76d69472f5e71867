import type { Activity } from '#server/activitykinds/calendar';

/** Digging is a request of its own, in `server/activitykinds/goldmine.ts`. */
export default {
  control: {
    activity: 10401,
    tp: 104,
    indexType: 101,
    bianhao: 3,
    needLevel: 20,
    activity_name: '聚宝金矿',
    desc: '一锄一金，日日有得',
    activity_icon: 'activity/activity_2104',
    picture_resources: 'activity/activity_1104',
    time_type: 0,
  },
  cases: {},
} satisfies Activity;
