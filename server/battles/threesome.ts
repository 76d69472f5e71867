// The levels for three, and who may go where.
import type { ThreesomeRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Role } from '#server/base/role';
import { rowOf } from '#server/base/rules';
import { rows } from '#server/base/tables';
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
