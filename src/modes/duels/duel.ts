import { rival } from '#modes/formation/fight/teams';
import type { Check } from '#modes/formation/formationmode';
import type { RoleDetail } from '#ui/people/askforrole';

/**
 * What battles against one other player have in common: the servers say who the opponent is, and they are told of a
 * defeat, too.
 */
export const duel = (report: (id: number, outcome: 0 | 1, check: Check) => void) => ({
  title: ({ baseInfo }: RoleDetail) => baseInfo.name,
  foes: (role: RoleDetail) => [[rival(role)]],
  won: ({ baseInfo }: RoleDetail, check: Check) => report(baseInfo.roleID, 1, check),
  lost: ({ baseInfo }: RoleDetail, check: Check) => report(baseInfo.roleID, 0, check),
});
