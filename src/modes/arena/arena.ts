import { duel } from '#modes/duels/duel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** The opponent's record, as it was when the player chose him. */
    [G_BATTLE_TYPE_TAB.BattleArena]: RoleDetail;
  }
}

/** A challenge in the arena: the winner takes the better place. */
export const arena: FormationMode<G_BATTLE_TYPE_TAB.BattleArena> = {
  type: G_BATTLE_TYPE_TAB.BattleArena,
  ...duel((id, outcome, check) => insist('Arena', 'challenge', id, 'ArenaChallenge', outcome, ...check)),
  result: (isWon) => (isWon ? 'prefab/battle/arenawintip' : undefined),
  home: () => [SYS_VIEW_ENUM.ARENA_BASE, { isBattle: true }],
};
