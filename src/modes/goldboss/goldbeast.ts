import { goldBeastRows } from '#assets/res/config/balance/goldbeasts';
import type { BattleMode } from '#battle/entry/battlemode';
import { loadCode } from '#engine/bundle';
import type { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { GOLD_BEAST } from '#modes/goldboss/battletype';
import { insist } from '#net/link/insist';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** How many levels of skills the player draws: all that there are. */
const DRAWS = 100;

/** A line to hold against beasts that run off with the gold. */
export const goldBeast: BattleMode<goldbossfactory> = {
  type: GOLD_BEAST,
  name: '吞金兽',
  map: () => ({ mapFile: 'gather_map_goldboss', time: 0, level: 1, music: 'goldboss', chapter: 10 }),
  ownPlan: 'goldBossIndex',
  draw: { times: () => DRAWS },
  factory: async () => (await loadCode(() => import('#modes/goldboss/battle/goldbossfactory'))).goldbossfactory,
  rules: { isGrowing: false, drops: 'fly', isArmed: false, offersItems: false },
  hud: 'prefab/goldboss/goldbosshud',
  scenery: 'prefab/goldboss/goldbossline',
  cast: () => goldBeastRows.map(({ ID }) => ID),
  settle: ({ seconds }, { reached }) => insist('GoldBoss', 'challenge', reached, seconds),
  score: ({ reached: value, best }) => ({ value, best }),
  result: 'prefab/goldboss/goldbossendtips',
  home: SYS_VIEW_ENUM.GOLD_BOSS,
};
