// The levels for three, and who may go where.
import { isForThree } from '#battle/world/gatherdefine';
import type { ThreesomeRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
import { Person } from '#server/cast/person';
import { progress } from '#server/player/mainline';

export const levels = new Progress(
  (): ThreesomeRecord => ({ clear: [], reward: {} }),
  (role, record) => role.push('Threesome', 'onUpdate', record),
);

export const levelOf = (id: number) => rowOf('threesome', { ID: id }, 'common_game_praram');

export const isOpen = (role: Role, id: number): boolean =>
  levels.of(role).clear.includes(id) || progress(role).lastElite >= levelOf(id).mapIdNeed;

/** The newest level that is open to a role, 0 before the first one. */
export const newestOf = (role: Role): number => rows('threesome').findLast(({ ID }) => isOpen(role, ID))?.ID ?? 0;

const TEAM = 2;
const teamStage = (mapId: number) => rows('map').find(({ ID, type }) => ID === mapId && type === TEAM);

/** How many play a stage together. */
export const placesOf = (mapId: number): number => (isForThree(mapId) ? 3 : teamStage(mapId) ? 2 : 1);

/** Whether a stage for several is open to a role. */
export const mayPlay = (role: Role, mapId: number): boolean =>
  isForThree(mapId) ? isOpen(role, mapId) : (teamStage(mapId)?.mapIdNeed ?? Infinity) <= progress(role).last;

/** Whether it may come along: the servers' own people always may. */
export const mayCome = (role: Role, mapId: number): boolean => role instanceof Person || mayPlay(role, mapId);
