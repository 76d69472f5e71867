import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import { duel } from '#modes/duels/duel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** The opponent's record, as it was when the player chose him. */
    [G_BATTLE_TYPE_TAB.BattleBreak]: RoleDetail;
  }
}

const own = breakbattlemanager.instance;

/** A fight for points of the season. */
export const breakBattle: FormationMode<G_BATTLE_TYPE_TAB.BattleBreak> = {
  type: G_BATTLE_TYPE_TAB.BattleBreak,
  ...duel((id, outcome, check) => {
    // The opponent is a single fighter, so the outcome is also the number of fighters beaten.
    insist('BreakBattle', 'challenge', id, 'BreakBattleChallenge', outcome, ...check, outcome);
  }),
  fact: () => ['icon/item/laurels@brown', '赛季积分', `${own.getScore()} (+${own.getGain()})`],
  home: () => [SYS_VIEW_ENUM.ARENA_BREAK],
};
