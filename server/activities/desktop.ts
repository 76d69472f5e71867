import { sharing } from '#server/activitykinds/shares';

export default sharing(
  {
    activity: 60301,
    tp: 603,
    bianhao: 3,
    activity_name: '桌面有礼',
    desc: '仙门就在桌面上',
    activity_icon: 'activity/activity_2603',
  },
  'h5Collector',
);
