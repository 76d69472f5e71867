import type { FloorRow } from '#activity/blessing/floors';
import { activitymamanager } from '#activity/running/activitymamanager';
import { askOnce } from '#activity/running/askonce';
import { addActivities } from '#activity/running/kinds';
import { extrasOf } from '#activity/running/waits';
import { Server } from '#net/link/csdefmanager';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';

const activities = activitymamanager.instance;

addActivities({
  116: {
    opens: tipsmanager.instance.showBlessingTip,
    waits: (id) => {
      const floor = activities.getFlopDB(id);
      if (!floor) {
        askOnce(id, () => Server.Flop.query(id));
        return false;
      }
      const step = Object.values<FloorRow>(extrasOf(id)).find((row) => row.step === floor.level);
      const { cost_item_id } = activities.getActivityCaseConfig(id);
      return (
        !Object.keys(floor.choice ?? {}).length || countOf(Number(cost_item_id?.value)) >= (step?.costNum ?? Infinity)
      );
    },
  },
});
