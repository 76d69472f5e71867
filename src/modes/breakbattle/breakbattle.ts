import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import { duel } from '#modes/duels/duel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import type { FormationMode } from '#modes/formation/formationmode';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** What the servers told of the opponent when he was chosen. */
    [G_BATTLE_TYPE_TAB.BattleBreak]: RoleDetail;
  }
}

const own = breakbattlemanager.instance;

/** A fight for points of the season. */
export const breakBattle: FormationMode<G_BATTLE_TYPE_TAB.BattleBreak> = {
  type: G_BATTLE_TYPE_TAB.BattleBreak,
  ...duel((id, outcome, check) => {
    // The other one fights alone: the outcome is also how many fell there.
    insist('BreakBattle', 'challenge', id, 'BreakBattleChallenge', outcome, ...check, outcome);
  }),
  fact: () => ['icon/item/laurels@brown', '赛季积分', `${own.getScore()} (+${own.getGain()})`],
  home: () => [SYS_VIEW_ENUM.ARENA_BREAK],
};
