import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { rival } from '#modes/formation/fight/teams';
import type { Check, FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** What the servers told of the opponent when he was chosen. */
    [G_BATTLE_TYPE_TAB.BattleArena]: RoleDetail;
  }
}

const tell =
  (outcome: 0 | 1) =>
  ({ baseInfo }: RoleDetail, check: Check) =>
    void insist('Arena', 'challenge', baseInfo.roleID, 'ArenaChallenge', outcome, ...check);

/** A challenge in the arena: the winner takes the better place. */
export const arena: FormationMode<G_BATTLE_TYPE_TAB.BattleArena> = {
  type: G_BATTLE_TYPE_TAB.BattleArena,
  title: ({ baseInfo }) => baseInfo.name,
  foes: (role) => [[rival(role)]],
  won: tell(1),
  lost: tell(0),
  result: (isWon) => (isWon ? 'prefab/battle/arenawintip' : undefined),
  home: () => [SYS_VIEW_ENUM.ARENA_BASE, { isBattle: true }],
};
