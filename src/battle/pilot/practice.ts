import type { BattleMode } from '#battle/entry/battlemode';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';

/** A battle to try things, with the skills that the caller names. */
export const practice: BattleMode = {
  type: GATHER_BATTLE_TYPE.测试,
  name: '测试',
  map: ({ mapCfg }) => mapCfg ?? null,
  rules: { drops: 'none', hasInstruments: false },
  isPractice: true,
  settle() {},
};
