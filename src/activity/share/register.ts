import { addActivities } from '#activity/running/kinds';
import { ofRecord } from '#activity/running/waits';
import { commondefine } from '#data/commondefine';

const waits = ofRecord(
  ({ count, get_flag: taken }, rows) => rows.length > 0 && !(count > 0 && taken > 0) && !commondefine.IS_SHARE_VIEW,
);

addActivities({
  600: { page: 'activity600', waits },
  601: {
    page: 'activity601',
    waits: ofRecord(
      ({ status = {} }, rows) =>
        rows.length > 0 && !commondefine.IS_SHARE_VIEW && [1, 2, 3, 4, 5, 6].some((step) => status[step] <= 1),
    ),
  },
  602: { page: 'activity602', waits },
  603: { page: 'activity603', waits },
});
