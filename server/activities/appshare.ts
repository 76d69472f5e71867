import { sharing } from '#server/activitykinds/shares';

export default sharing(
  {
    activity: 60001,
    tp: 600,
    bianhao: 1,
    activity_name: '分享有礼',
    desc: '好景同游，好友同行',
    activity_icon: 'activity/activity_2600',
  },
  'h5Share',
);
