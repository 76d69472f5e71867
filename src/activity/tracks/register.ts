import { addActivities } from '#activity/running/kinds';
import { ofRecord } from '#activity/running/waits';
import type { Goal, Step } from '#activity/tracks/trackpage';
import type { TrackRecord } from '#net/link/protocol';

/** Each step has two rewards: first the free one, then the one for players who have paid. */
const tracks = (goal: Goal) =>
  ofRecord<Step, TrackRecord>(({ accu = 0, state = 0, awardNum = {} }, rows) =>
    rows.some((row) => {
      const stage = awardNum[row.number_1] ?? 0;
      return accu >= row[goal] && (stage === 0 || (stage === 1 && state > 0));
    }),
  );

addActivities({
  18: { page: 'moneysign', waits: tracks('itemNum') },
  33: { page: 'activity33', waits: tracks('itemNum') },
  320: { page: 'activity320', waits: tracks('condNum') },
});
