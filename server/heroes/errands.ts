// Heroes whom roles send out, on bounties or as guards. When the time is over, they are back.
import { commondefine } from '#data/commondefine';
import { judge, type Person, weakestTeam } from '#modes/errands/conditions';
import { perRole, type Role } from '#server/base/role';
import { demand, idsIn, rowOf } from '#server/base/rules';
import { heroes, holds } from '#server/heroes/heroes';

/** When each hero comes back, by his id. */
const returns = perRole((): Record<number, number> => ({}));

const isOut = (role: Role, id: number) => (returns(role)[id] ?? 0) > role.world.now();
holds.push(isOut);

export const peopleOf = (role: Role): Person[] =>
  Object.entries(heroes.of(role)).map(([id, { id: ID, awake }]) => {
    const { quality, camp } = rowOf('pet', { ID }, 'common_game_config');
    const risen = Math.floor(awake.level / commondefine.PET_UP_QUALITY_AWAKE);
    return { id: Number(id), quality: quality + risen, camp, awake: awake.level };
  });

const atHome = (role: Role) => peopleOf(role).filter(({ id }) => !isOut(role, id));

const conditionsOf = (ID: number) => rowOf('activetaskcondition', { ID }, 'common_game_config');

/** Sends out a team for this many seconds. Refuses it if it doesn't meet the conditions. */
export function sendOut(role: Role, conditions: number, team: unknown, seconds: number, code: string): number[] {
  const ids = idsIn(team);
  const people = atHome(role).filter(({ id }) => ids.includes(id));
  demand(people.length === ids.length && judge(conditionsOf(conditions), people).isMet, code);
  for (const id of ids) returns(role)[id] = role.world.now() + seconds;
  return ids;
}

/** The weakest team of those at home that meets the conditions. */
export const teamFor = (role: Role, conditions: number): number[] | undefined =>
  weakestTeam(conditionsOf(conditions), atHome(role))?.map(({ id }) => id);
