import { sharing } from '#server/activitykinds/shares';

export default sharing(
  {
    activity: 60201,
    tp: 602,
    bianhao: 2,
    activity_name: '收藏有礼',
    desc: '常来常往，一点即达',
    activity_icon: 'activity/activity_2602',
  },
  'h5Collector',
);
