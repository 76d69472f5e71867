import { addActivities } from '#activity/running/kinds';
import { ofRecord } from '#activity/running/waits';
import { commondefine } from '#data/commondefine';
import type { InviteRecord, ShareRecord } from '#net/link/protocol';

const waits = ofRecord<object, ShareRecord>(
  ({ count = 0, get_flag: taken = 0 }, rows) =>
    rows.length > 0 && !(count > 0 && taken > 0) && !commondefine.IS_SHARE_VIEW,
);

addActivities({
  600: { page: 'activity600', waits },
  601: {
    page: 'activity601',
    waits: ofRecord<object, InviteRecord>(
      ({ status = {} }, rows) =>
        rows.length > 0 && !commondefine.IS_SHARE_VIEW && [1, 2, 3, 4, 5, 6].some((step) => status[step] <= 1),
    ),
  },
  602: { page: 'activity602', waits },
  603: { page: 'activity603', waits },
});
