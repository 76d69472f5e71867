import { activitymamanager } from '#activity/running/activitymamanager';
import { addActivities } from '#activity/running/kinds';
import { countOf } from '#ui/icons/recordof';

const activities = activitymamanager.instance;

addActivities({
  300: { page: 'themerank' },
  301: { page: 'themerank' },
  302: { page: 'themegift' },
  303: {
    page: 'themecall',
    waits: (id) => {
      const { draw_item_id: item, draw_ten_cost: ten, draw_one_cost: one } = activities.getActivityCaseConfig(id);
      return !!item && [ten, one].some((cost) => countOf(Number(item.value)) > Number(cost?.value));
    },
  },
  304: {
    page: 'themereward',
    waits: (id) => {
      const rows: { number_1: number; number: number }[] = Object.values(activities.getActivityCaseConfig(id));
      const record = activities.getThemeDB()[id];
      return (
        !!record && rows.some((row) => (record[row.number_1]?.v ?? 0) >= row.number && record[row.number_1]?.s !== 2)
      );
    },
  },
});
