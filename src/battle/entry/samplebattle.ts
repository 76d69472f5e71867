import { gathermanager } from '#battle/entry/gathermanager';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { loadsSettled } from '#engine/bundle';

const gather = gathermanager.instance;

/** For samples: the first stage. */
export const startSample = () => gather.onGatherStart({ battleType: GATHER_BATTLE_TYPE.主线关卡, mapId: 1, seed: 1 });

/** The same, begun but not on the screen. */
export async function inBattle(then: (battle: gathercontrol) => void): Promise<void> {
  await startSample();
  await loadsSettled();
  gather.battle!.start();
  then(gather.battle!);
}
