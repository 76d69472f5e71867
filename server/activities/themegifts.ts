import { packs } from '#server/activitykinds/packs';
import { themePage } from '#server/activitykinds/themes';

export default packs({
  ...themePage({ activity: 30201, tp: 302, bianhao: 4, activity_name: '礼盒' }),
  offers: [
    [2341, 1],
    [2342, 3],
    [2343, 3],
    [2344, 2],
  ],
});
