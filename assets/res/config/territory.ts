import {
  GOLD,
  KIN_BLOOD,
  METHOD_PAGE,
  MOUNT_EXPERIENCE,
  PHOENIX_FEATHER,
  TRAINING_PILL,
  WING_EXPERIENCE,
} from '#data/goods';
import { chapterAt, shareIn } from './balance/curves';
import { range, table } from './balance/table';

/** What each building makes, so many kinds of it in turn, and the role level that unlocks it. */
const buildings = [
  { item: 40211, kinds: 3, from: 27 },
  { item: MOUNT_EXPERIENCE, kinds: 1, from: 30 },
  { item: 40214, kinds: 2, from: 35 },
  { item: KIN_BLOOD, kinds: 1, from: 40 },
  { item: 40051, kinds: 5, from: 45 },
  { item: METHOD_PAGE, kinds: 1, from: 46 },
  { item: WING_EXPERIENCE, kinds: 1, from: 55 },
  { item: PHOENIX_FEATHER, kinds: 1, from: 60 },
  { item: TRAINING_PILL, kinds: 1, from: 70 },
];

const LEVELS = 10;
/** Role levels from one level of a building to the next. */
const STEP = 10;
const HOURS = 8;

/** Harvests of a day bring a share of the material, and a twentieth more with each level. */
function harvests({ item, from }: (typeof buildings)[number]): number[] {
  const out: number[] = [];
  for (const level of range(LEVELS)) {
    // The idle chest has no training pills to take a share of.
    const share = item === TRAINING_PILL ? 30 : shareIn(chapterAt(from + STEP * (level - 1)), item);
    const count = Math.round((share * HOURS * (1 + 0.05 * (level - 1))) / 24);
    // At least one more than at the level before.
    out.push(Math.max(count, (out.at(-1) ?? 0) + 1));
  }
  return out;
}

export default table({ int: 'ID territoryNum lockLv rewardItem rewardKinds rewardNum costTime costItem costNum' }, () =>
  buildings.flatMap((building, i) =>
    harvests(building).map((rewardNum, before) => {
      const lockLv = building.from + STEP * before;
      return {
        ID: 100 * (i + 1) + before + 1,
        territoryNum: buildings.length,
        lockLv,
        rewardItem: building.item,
        rewardKinds: building.kinds,
        rewardNum,
        costTime: HOURS * 3600,
        costItem: GOLD,
        costNum: before && 500 * lockLv,
      };
    }),
  ),
);
