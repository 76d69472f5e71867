import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';
import { CELLS } from '#activity/wheel/route';
import { tipsmanager } from '#ui/popups/tipsmanager';

addActivities({
  24: {
    opens: tipsmanager.instance.showTurnRewardTip,
    waits: (id) => {
      const record = activitymamanager.instance.getTurnDB(id);
      return !!record && (record.award.length >= CELLS ? !record.lastAward : record.num > 0);
    },
  },
});
