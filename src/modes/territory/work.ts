import type { Row } from '#data/tables/tables';
import { dayOf } from '#data/tools/calendar';
import type { BuildingRecord } from '#net/link/protocol';

/** The key of a building's row in `territory`. */
export const keyOf = (building: number, level: number): number => 100 * building + level;

/** What a building makes if it began at `buildTime`; of several kinds, each day another one. */
export const productOf = ({ rewardItem, rewardKinds }: Row<'territory'>, buildTime: number): number =>
  rewardItem + (dayOf(buildTime) % rewardKinds);

/** When its work is done; 0: it is done already. */
export const endOf = ({ costTime }: Row<'territory'>, { state, buildTime }: BuildingRecord): number =>
  state ? 0 : buildTime + costTime;
