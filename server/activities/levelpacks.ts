import { packs } from '#server/activitykinds/packs';

export default packs({
  control: {
    activity: 12201,
    tp: 22,
    indexType: 102,
    bianhao: 2,
    needLevel: 4,
    VIPlevel: 1,
    activity_name: '等级礼包',
    desc: '新境初开，正当其时',
    activity_icon: 'activity/activity_2022',
    picture_resources: 'activity/activity_1022',
    time_type: 0,
  },
  offers: [
    [2331, 1, { userLv: 30, vipLevel: 15 }],
    [2332, 1, { userLv: 40, vipLevel: 15 }],
    [2333, 1, { userLv: 46, vipLevel: 15 }],
    [2334, 1, { userLv: 55, vipLevel: 15 }],
    [2335, 1, { userLv: 60, vipLevel: 15 }],
  ],
});
