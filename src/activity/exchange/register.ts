import { addActivities } from '#activity/running/kinds';

addActivities({ 5: { page: 'activity5' }, 30: { page: 'convert' }, 306: { page: 'themedisstore' } });
