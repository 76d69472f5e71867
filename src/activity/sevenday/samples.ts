import { activitymamanager } from '#activity/running/activitymamanager';
import { READY, TAKEN } from '#data/goalstate';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

export default {
  'prefab/sevenday/sevendayview'() {
    activitymamanager.instance.updateSeverActivity({
      sevenDB: {
        10301: {
          data: { 10101: { v: 1, s: TAKEN }, 10102: { v: 8, s: READY }, 10103: { v: 1, s: 0 } },
          percent: 46,
          award: { 1: 1 },
        },
      },
    });
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SEVEN_ACTIVITY);
  },
} satisfies Samples;
