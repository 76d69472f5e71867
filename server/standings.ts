import type { LotteryPlace } from '#net/link/protocol';
import { deeds } from '#server/deeds';
import { neighbours } from '#server/neighbours';
import type { Role } from '#server/role';

/** Score for a draw. */
export const SCORE = 10;
/** How often the busiest neighbour draws on a day; each of the others once less. */
const MOST = 26;

const scoreOf = (role: Role, lottery: number): number => deeds.of(role)[lottery]?.score ?? 0;

/** Everybody's place in a lottery; `day`: of the round, from 1. */
export function standings({ world }: Role, lottery: number, day: number): LotteryPlace[] {
  for (const [i, one] of neighbours(world).entries()) deeds.of(one)[lottery] = { score: SCORE * day * (MOST - i) };
  return [...world.roles.values()]
    .sort((a, b) => scoreOf(b, lottery) - scoreOf(a, lottery))
    .map((role, i) => {
      const { roleID, roleName, level, face, frame } = role.record;
      return {
        rank: i + 1,
        score: scoreOf(role, lottery),
        name: roleName,
        svrID: Math.floor(roleID / 1_000_000),
        roleId: roleID,
        face,
        frame,
        lv: level,
      };
    });
}
