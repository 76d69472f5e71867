import { addActivities } from '#activity/running/kinds';
import { isOpenToday, ofRecord } from '#activity/running/waits';
import type { SignInRow } from '#activity/signin/dailysigntip';
import type { LoginRecord, SignInRecord } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

const SIGN_IN_DAYS = 30;
const tips = tipsmanager.instance;

addActivities({
  1: {
    opens: tips.showDailySignTip,
    waits: ofRecord<SignInRow, SignInRecord>(({ checkNormal = 0, normalTime }, rows) => {
      const shown = checkNormal >= SIGN_IN_DAYS ? [1, 3] : [1];
      const next = (checkNormal % SIGN_IN_DAYS) + 1;
      return isOpenToday(normalTime) && rows.some((row) => row.number_days === next && shown.includes(row.Display));
    }),
  },
  2: {
    page: 'activity2',
    waits: ofRecord<{ number: number }, LoginRecord>(({ day = 0, take = [] }, rows) =>
      rows.some(({ number }) => day >= number && !take.includes(number)),
    ),
  },
  26: {
    opens: tips.showSevenLoginTip,
    waits: ofRecord<object, LoginRecord>(
      ({ day = 0, take = [] }, rows) => Object.keys(take).length < Math.min(day, rows.length),
    ),
  },
});
