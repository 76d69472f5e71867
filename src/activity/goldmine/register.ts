import { digsLeft } from '#activity/goldmine/digs';
import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';

addActivities({
  104: { page: 'goldmine', waits: () => !!activitymamanager.instance.getGoldMineDB() && digsLeft().free > 0 },
});
