import { gathermanager } from '#battle/entry/gathermanager';
import type { GatherStart } from '#battle/entry/gatherstart';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { loadsSettled } from '#engine/bundle';

const gather = gathermanager.instance;

const first: GatherStart = { battleType: GATHER_BATTLE_TYPE.主线关卡, mapId: 1, seed: 1 };

/** For samples: begins a battle without the choice of skills, which would cover them. */
export async function startSample(start = first): Promise<void> {
  await gather.onGatherStart(start);
  const battle = gather.battle!;
  battle.player = { ...battle.player, pick: (_, done) => done() };
}

/** Begins the first stage, without showing it. */
export async function inBattle(then: (battle: gathercontrol) => void): Promise<void> {
  await startSample();
  await loadsSettled();
  gather.battle!.start();
  then(gather.battle!);
}
