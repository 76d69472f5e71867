import { MERIT } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { tracks, usualSteps } from '#server/activitykinds/tracks';

const STEP = 85;

/** Its levels need points from the tasks of the day. */
export default tracks({
  control: {
    activity: 260001,
    tp: 18,
    indexType: 101,
    bianhao: 3,
    needLevel: 4,
    activity_name: '通缉令',
    desc: '日行一善，级级有赏',
    activity_icon: 'activity/activity_2018',
    picture_resources: 'activity/activity_1018',
  },
  from: 8,
  days: 28,
  every: 56,
  steps: usualSteps((step) => ({ itemID: MERIT, itemNum: STEP * step })),
  did(role, id, deed, times) {
    if (deed === 'merit') deeds.change(role, id, { accu: deeds.get(role, id).accu + times });
  },
  claim: 'takeBountyToken',
  goal: 'itemNum',
});
