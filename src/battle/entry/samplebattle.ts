import { gathermanager } from '#battle/entry/gathermanager';
import type { GatherStart } from '#battle/entry/gatherstart';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { loadsSettled } from '#engine/bundle';

const gather = gathermanager.instance;

const first: GatherStart = { battleType: GATHER_BATTLE_TYPE.主线关卡, mapId: 1, seed: 1 };

/** For samples: a battle that lets nobody choose, for a choice would cover them. */
export async function startSample(start = first): Promise<void> {
  await gather.onGatherStart(start);
  const battle = gather.battle!;
  battle.player = { ...battle.player, pick: (_, done) => done() };
}

/** The first stage, begun but not on the screen. */
export async function inBattle(then: (battle: gathercontrol) => void): Promise<void> {
  await startSample();
  await loadsSettled();
  gather.battle!.start();
  then(gather.battle!);
}
