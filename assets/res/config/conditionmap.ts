import { BEAST_EXPERIENCE, JUNIOR_ORDER, MOUNT_EXPERIENCE, SENIOR_ORDER } from '#data/goods';
import { share } from './balance/formations';
import { numbered, table } from './balance/table';
import { chapters, roadLevel, stagesIn } from './balance/trialroad';

/** Points that open the first and the last chapter; each won stage of the main line counts `STEP` (`trialroad.ts`). */
const [FIRST, LAST] = [160, 1200];

/** From this level on the food is for mounts, before it for beasts. */
const MOUNTED = 30;
/** So many sweeps together pay a day's share. */
const SWEEPS = 2;

/** Summoning orders in the three boxes. */
const boxes = [
  [JUNIOR_ORDER, 1],
  [SENIOR_ORDER, 1],
  [SENIOR_ORDER, 2],
] as const;

export default table(
  {
    int: 'ID lockStarNum lockMapdataId needStarNum1..3 cleanupReward1..4 cleanupRewardNum1..4',
    intarray: 'mapstarReward1..3 rewardNum1..3',
    string: 'name',
  },
  () =>
    chapters.map((chapter) => {
      const stages = stagesIn(chapter);
      const level = roadLevel(chapter, stages);
      const item = level < MOUNTED ? BEAST_EXPERIENCE : MOUNT_EXPERIENCE;
      return {
        ID: chapter,
        lockStarNum: chapter === 1 ? 0 : 2 * stagesIn(chapter - 1),
        lockMapdataId: Math.round(FIRST + ((LAST - FIRST) * (chapter - 1)) / (chapters.length - 1)),
        ...numbered('needStarNum', boxes, (_, i) => stages * (i + 1)),
        ...numbered('mapstarReward', boxes, ([id]) => [id]),
        ...numbered('rewardNum', boxes, ([, count]) => [count]),
        ...{ cleanupReward1: item, cleanupRewardNum1: Math.round(share(item, level) / SWEEPS) },
      };
    }),
);
