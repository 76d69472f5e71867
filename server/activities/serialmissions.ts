import { deeds } from '#server/activitykinds/deeds';
import { isCounted } from '#server/activitykinds/missions';
import { tracks, usualSteps } from '#server/activitykinds/tracks';

const [VICTORIES, STEP] = [102, 5];
/** The obtain way that leads to the stages. */
const STAGES = 1;

export default tracks({
  control: {
    activity: 32001,
    tp: 320,
    indexType: 101,
    bianhao: 3,
    needLevel: 4,
    activity_name: '连环闯关',
    desc: '五胜一赏，连战连捷',
    activity_icon: 'activity/activity_2320',
    picture_resources: 'activity/activity_1320',
  },
  from: 36,
  days: 28,
  every: 56,
  steps: usualSteps((step) => ({ condType: VICTORIES, condNum: STEP * step })),
  pageid: STAGES,
  did(role, id, deed, times) {
    if (isCounted(VICTORIES, deed)) deeds.change(role, id, { accu: deeds.get(role, id).accu + times });
  },
  claim: 'takeSerialMission',
  goal: 'condNum',
});
