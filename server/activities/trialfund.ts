import { DIAMOND, GRADE_STONE, STAR_STONE } from '#data/goods';
import { deeds } from '#server/activitykinds/deeds';
import { missionValue } from '#server/activitykinds/missions';
import { tracks } from '#server/activitykinds/tracks';
import type { Goods, Role } from '#server/base/role';
import { height } from '#server/battles/tower';

const [FLOORS, STEP, STEPS] = [301, 10, 20];
/** The system of the towers. */
const TOWER = 5400;

/** Pays for every tenth floor of the trials. */
export default tracks({
  control: {
    activity: 13301,
    tp: 33,
    indexType: 101,
    bianhao: 7,
    needLevel: 19,
    activity_name: '试炼基金',
    desc: '塔高一丈，礼厚一分',
    activity_icon: 'activity/activity_2033',
    picture_resources: 'activity/activity_1033',
    time_type: 0,
  },
  from: 8,
  steps: Array.from({ length: STEPS }, (_, i) => ({
    fields: { condType: FLOORS, itemNum: STEP * (i + 1) },
    free: [
      [DIAMOND, 10],
      [GRADE_STONE, 10],
    ] as Goods[],
    paid: [
      [DIAMOND, 60],
      [STAR_STONE, 20],
    ] as Goods[],
  })),
  pageid: TOWER,
  begins: height,
  did(role: Role, id, deed) {
    if (deed === 'Tower.challenge') deeds.change(role, id, { accu: missionValue(role, FLOORS) });
  },
  claim: 'takeConditionMapFund',
  goal: 'itemNum',
});
