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

/** A friendly fight: nobody but the two hears how it ended. */
export const sparring: FormationMode<G_BATTLE_TYPE_TAB.BattlePlayer> = {
  type: BattlePlayer,
  ...duel((_, battleResult) => battlemanager.instance.battleResultCbk(BattlePlayer, { battleResult })),
  home: () => [SYS_VIEW_ENUM.ONHOOK],
};
