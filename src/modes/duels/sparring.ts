import { duel } from '#modes/duels/duel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { FormationMode } from '#modes/formation/formationmode';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { BattlePlayer } = G_BATTLE_TYPE_TAB;

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    [G_BATTLE_TYPE_TAB.BattlePlayer]: RoleDetail;
  }
}

/** A friendly fight without a prize: the servers aren't told how it ends. */
export const sparring: FormationMode<G_BATTLE_TYPE_TAB.BattlePlayer> = {
  type: BattlePlayer,
  ...duel((_, battleResult) => battlemanager.instance.battleResultCbk(BattlePlayer, { battleResult })),
  // The servers' seed is the same all day; this makes each fight another one.
  stage: () => Math.floor(1000 * Math.random()),
  home: () => [SYS_VIEW_ENUM.ONHOOK],
};
