import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';

addActivities({
  37: {
    page: 'activity37',
    waits: (id) => {
      const record = activitymamanager.instance.getTopupDB()[id];
      return !record || Object.keys(record).length === 0 || record.reward === 0;
    },
  },
});
