import type { gatherskillpool } from '#battle/picks/gatherskillpool';
import type { MapCfg } from '#battle/world/gatherstate';
import type { GatherRecord } from '#net/link/protocol';

/** What the server tells about a battle that begins. */
export interface GatherStart extends GatherRecord {
  battleType: number;
  /** What the hero has learnt or drawn before it; without it he brings his instruments. */
  skillPool?: gatherskillpool;
  /** The map of a test battle. */
  mapCfg?: TestMap;
}

/** A test battle: the hero has exactly these skills and buffs, and learns nothing else. */
export interface TestMap extends MapCfg {
  /** Rows of `skill`, and buffs as `id+level`. */
  skillIDList: readonly number[];
  buffList: readonly string[];
  /** A preview: it ends without a result, and returns to the screen that opened it. */
  isPreview?: boolean;
}
