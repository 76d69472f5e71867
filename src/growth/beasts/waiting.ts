import type { animaldata } from '#growth/beasts/animaldata';
import { isCanLevel, isCanSoul, isCanUpStar } from '#growth/beasts/nextstep';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { ANIMAL_LEVELUP_CONTENT, ANIMAL_SOUL_CONTENT, ANIMAL_UPSTAR_CONTENT } = SYS_VIEW_ENUM;

/** Pages of the training view, and whether a beast can be improved there. */
export const training: readonly [page: number, canGrow: (beast: animaldata) => boolean][] = [
  [ANIMAL_LEVELUP_CONTENT, isCanLevel],
  [ANIMAL_SOUL_CONTENT, isCanSoul],
  [ANIMAL_UPSTAR_CONTENT, isCanUpStar],
];

export const isCanTrain = (beast: animaldata): boolean =>
  training.some(([page, canGrow]) => systemmanager.instance.isOpenSys(page) && canGrow(beast));
