import { card } from '#server/activities/monthcard';

export default card(2, {
  activity: 12901,
  tp: 29,
  bianhao: 5,
  activity_name: '超级月卡',
  desc: '金轮照夜，日日丰盈',
  activity_icon: 'activity/activity_2029',
  picture_resources: 'activity/activity_1029',
});
