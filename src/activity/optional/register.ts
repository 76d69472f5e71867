import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';

addActivities({
  37: {
    page: 'activity37',
    waits: (id) => !activitymamanager.instance.getTopupDB()[id]?.reward,
  },
});
