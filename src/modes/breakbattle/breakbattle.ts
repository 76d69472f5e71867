import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { rival } from '#modes/formation/fight/teams';
import type { Check, FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** What the servers told of the opponent when he was chosen. */
    [G_BATTLE_TYPE_TAB.BattleBreak]: RoleDetail;
  }
}

/** He fights alone: the outcome says how many of the others fell, too. */
const tell =
  (outcome: 0 | 1) =>
  ({ baseInfo }: RoleDetail, check: Check) =>
    void insist('BreakBattle', 'challenge', baseInfo.roleID, 'BreakBattleChallenge', outcome, ...check, outcome);

/** A fight for points of the season. */
export const breakBattle: FormationMode<G_BATTLE_TYPE_TAB.BattleBreak> = {
  type: G_BATTLE_TYPE_TAB.BattleBreak,
  title: ({ baseInfo }) => baseInfo.name,
  foes: (role) => [[rival(role)]],
  won: tell(1),
  lost: tell(0),
  home: () => [SYS_VIEW_ENUM.ARENA_BREAK],
};
