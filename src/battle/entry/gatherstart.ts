import type { gatherskillpool } from '#battle/picks/gatherskillpool';
import type { MapCfg } from '#battle/world/gatherstate';
import type { GatherRecord } from '#net/link/protocol';

/** What the server tells about a battle that begins. */
export interface GatherStart extends GatherRecord {
  battleType: number;
  /** What the hero has learnt or drawn before it; without it he brings his instruments. */
  skillPool?: gatherskillpool;
  /** The place of a test. */
  mapCfg?: TestMap;
}

/** A battle to try something: what the hero brings is told, nothing else is learnt. */
export interface TestMap extends MapCfg {
  /** Rows of `skill`, and buffs as `id+level`. */
  skillIDList: readonly number[];
  buffList: readonly string[];
  /** Only to be looked at: it ends without a result, where it was chosen. */
  isPreview?: boolean;
}
