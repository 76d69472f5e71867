import { gathermanager } from '#battle/mainline/gathermanager';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { G_BATTLE_RESULT_TAB, GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { Samples } from '#ui/sampling';

const gather = gathermanager.instance;
const start = () => gather.onGatherStart({ battleType: GATHER_BATTLE_TYPE.主线关卡, mapId: 1, seed: 1 });

/** A battle that has begun, but not on the screen. */
async function inBattle(then: (battle: gathercontrol) => void): Promise<void> {
  await start();
  gather.battle!.start();
  then(gather.battle!);
}

export default {
  'prefab/gather/gatherview': start,
  'prefab/gather/tips/skillselected': () => inBattle((battle) => battle.levelUp(1)),
  'prefab/gather/tips/gameover': () => inBattle((battle) => battle.exitBattle(G_BATTLE_RESULT_TAB.Win)),
} satisfies Samples;
