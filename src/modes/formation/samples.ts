import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { DIAMOND, HONOUR } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { playerdata } from '#main/player/playerdata';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { rival, robotDetail } from '#modes/formation/fight/teams';
import type { Plates } from '#modes/formation/formationmode';
import { ownHero } from '#modes/formation/ownhero';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const { BattleArena, BattleDailyCopy } = G_BATTLE_TYPE_TAB;

function duel(): Plates {
  const robot = clientdb.instance.getData('robot')![361];
  return [
    { name: playerdata.instance.getRoleName(), power: 4_250_000, leader: ownHero() },
    { name: robot.name, power: robot.fight, leader: rival(robotDetail(robot)) },
  ];
}

export default {
  'prefab/battle/battleview': () => {
    battlemanager.instance.battleStart(BattleDailyCopy, clientdb.instance.getData('dailymapdata')![104]);
  },
  'prefab/battle/arenawintip': () =>
    tipsmanager.instance.showTip('prefab/battle/arenawintip', {
      ...{ battleType: BattleArena, battleResult: G_BATTLE_RESULT_TAB.Win, plates: duel() },
      ...{ oldRank: 412, rank: 361 },
      daily: [
        { objectID: DIAMOND, objectCount: 10 },
        { objectID: HONOUR, objectCount: 300 },
      ],
    }),
  'prefab/battle/failtip': () =>
    tipsmanager.instance.showTip('prefab/battle/failtip', { title: '玄铁岭 英雄', left: 0.12, plates: duel() }),
} satisfies Samples;
