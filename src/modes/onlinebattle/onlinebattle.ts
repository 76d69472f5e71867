import { valuesByID } from '#heroes/power/attributes';
import { duel } from '#modes/duels/duel';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { rival, threeTeams } from '#modes/formation/fight/teams';
import type { Check, FormationMode } from '#modes/formation/formationmode';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import type { RoleDetail } from '#ui/people/askforrole';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const { BattleOnline } = G_BATTLE_TYPE_TAB;

declare module '#modes/formation/formationmode' {
  interface EnemyData {
    /** The opponent's record, as it was when the player chose him. */
    [G_BATTLE_TYPE_TAB.BattleOnline]: RoleDetail;
  }
}

const online = onlinebattlemanager.instance;

function report(id: number, outcome: 0 | 1, [, checkList]: Check): void {
  const power = online.calculatePowerByFormation();
  const bouts = battlemanager.instance.getBigRoundResult(BattleOnline);
  const sum = valuesByID(online.sumOfAttributes());
  insist('OnlineBattle', 'challenge', id, 'OnlineBattleChallenge', outcome, power, checkList, sum, bouts);
}

/** A challenge of the season: three bouts, of which two decide. */
export const onlineBattle: FormationMode<typeof BattleOnline> = {
  type: BattleOnline,
  ...duel(report),
  ours: (hero) => threeTeams(hero, { onlineBattleFormationDB: online.getFormationDB() }),
  foes: (role) => threeTeams(rival(role), role),
  entered({ ourFightList, enemyFightList }) {
    online.setScoreList(online.getOnlineBattleDB('score'), online.getChallengeInfo()?.score ?? 0);
    online.setFightList(ourFightList, enemyFightList);
    Server.OnlineBattle.enterChallenge();
  },
  result: () => 'prefab/onlinebattle/onlinebattlewintip',
  home: () => [SYS_VIEW_ENUM.ARENA_ONLINE, { isBattle: true }],
};
