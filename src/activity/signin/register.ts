import { addActivities } from '#activity/running/kinds';
import { isOpenToday, ofRecord } from '#activity/running/waits';
import { tipsmanager } from '#ui/popups/tipsmanager';

const SIGN_IN_DAYS = 30;
const tips = tipsmanager.instance;

addActivities({
  1: {
    opens: tips.showDailySignTip,
    waits: ofRecord(({ checkNormal = 0, normalTime }, rows) => {
      const shown = checkNormal >= SIGN_IN_DAYS ? [1, 3] : [1];
      const next = (checkNormal % SIGN_IN_DAYS) + 1;
      return isOpenToday(normalTime) && rows.some((row) => row.number_days === next && shown.includes(row.Display));
    }),
  },
  2: {
    page: 'activity2',
    waits: ofRecord(({ day, take = [] }, rows) => rows.some(({ number }) => day >= number && !take.includes(number))),
  },
  26: {
    opens: tips.showSevenLoginTip,
    waits: ofRecord(({ day, take = [] }, rows) => Object.keys(take).length < Math.min(day, rows.length)),
  },
});
