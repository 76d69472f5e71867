import { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import { clientdb } from '#data/tables/clientdb';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { rival, robotDetail } from '#modes/formation/fight/teams';
import { ownHero } from '#modes/formation/ownhero';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const { BattleOnline } = G_BATTLE_TYPE_TAB;

/** The state after a battle in which two of three bouts were won. */
function fight() {
  const battles = battlemanager.instance;
  const robot = robotDetail(clientdb.instance.getData('robot')![61]);
  const [own, other] = [ownHero(), rival(robot)];
  onlinebattlemanager.instance.setFightList([[own], [own], [own]], [[other], [other], [other]]);
  onlinebattlemanager.instance.setScoreList(onlinebattlemanager.instance.getOnlineBattleDB('score') - 20, 1075);
  for (const [i, won] of [true, false, true].entries()) {
    battles.setBigRoundResult(BattleOnline, i, won);
    const fallen = won ? SOLDIER_SIDE.ENEMY : SOLDIER_SIDE.OUR;
    battles.setDeadPetList(BattleOnline, i, fallen, own.petID);
    battles.addPetResult(BattleOnline, i, own.battlePos, {
      atkValue: 2_840_000,
      cureValue: 96_000,
      hurtValue: 1_720_000,
    });
    battles.addPetResult(BattleOnline, i, other.battlePos, {
      atkValue: 1_720_000,
      cureValue: 41_000,
      hurtValue: 2_840_000,
    });
  }
  return { own, other, name: robot.baseInfo.name };
}

export default {
  'prefab/onlinebattle/onlinebattlewintip': () => {
    const { own, other, name } = fight();
    tipsmanager.instance.showTip('prefab/onlinebattle/onlinebattlewintip', {
      ...{ battleType: BattleOnline, battleResult: G_BATTLE_RESULT_TAB.Win, onlineBattleOppDB: { score: 1060 } },
      plates: [
        { name: '林间一剑', power: 4_250_000, leader: own },
        { name, power: 4_310_000, leader: other },
      ],
    });
  },
  'prefab/onlinebattle/onlinebattlecontenttip': () => {
    fight();
    tipsmanager.instance.showOnlineBattleContentTip(0);
  },
} satisfies Samples;
