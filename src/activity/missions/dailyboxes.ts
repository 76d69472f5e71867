import { activitymamanager } from '#activity/running/activitymamanager';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { BOX } from '#ui/boxes/progressbox';

/** Missions and boxes are for a band of role levels. */
export const isFor = ({ levelMin, levelMax }: { levelMin: number; levelMax: number }, level: number): boolean =>
  levelMin <= level && level <= levelMax;

export const boxesFor = (level: number): Row<'activitymissionscore'>[] =>
  clientdb.instance.rows('activitymissionscore').filter((box) => isFor(box, level));

/** Compares boxes by `index`: the player may have taken one before his level moved him into another band. */
export function stateOf({ index, score }: Row<'activitymissionscore'>): BOX {
  const { score: reached = 0, box = [] } = activitymamanager.instance.getDailyData().missionDB;
  const taken = clientdb.instance.rows('activitymissionscore').filter(({ ID }) => box.includes(ID));
  if (taken.some((one) => one.index === index)) return BOX.TAKEN;
  return reached >= score ? BOX.READY : BOX.FAR;
}
