import { addActivities } from '#activity/running/kinds';

addActivities({ 36: { page: 'supersale' } });
