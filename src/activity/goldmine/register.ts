import { digsLeft } from '#activity/goldmine/digs';
import { addActivities } from '#activity/running/kinds';

addActivities({ 104: { page: 'goldmine', waits: () => digsLeft().free > 0 } });
