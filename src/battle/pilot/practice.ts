import type { BattleMode } from '#battle/entry/battlemode';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';

/** A battle in which something is tried, with the skills that were asked for. */
export const practice: BattleMode = {
  type: GATHER_BATTLE_TYPE.测试,
  name: '测试',
  map: ({ mapCfg }) => mapCfg ?? null,
  rules: { drops: 'none', hasInstruments: false },
  isPractice: true,
  settle() {},
};
