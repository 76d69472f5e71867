import type { GatherStart } from '#battle/modes/gatherstart';
import type { BattleEnd } from '#battle/result/battleend';
import type { basefactory } from '#battle/waves/basefactory';
import type { battlerules } from '#battle/world/battlerules';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import type { MapCfg } from '#battle/world/gatherstate';
import type { Opening, Popups } from '#ui/popups/opentip';

/** The popups that can show how a battle ended. */
type ResultTip = { [Path in keyof Popups]: BattleEnd extends Opening<Path> ? Path : never }[keyof Popups];

/** What the servers are told of a battle that has ended. */
export interface Outcome {
  readonly isWon: boolean;
  /** The stage, or whatever else the mode's server called it. */
  readonly mapId: number;
  readonly seconds: number;
  /** How much of the map's time was played, in ten-thousandths. */
  readonly progress: number;
  readonly kills: number;
}

/**
 * A kind of battle that the thumb steers. What it leaves out goes like the main line (`battle/mainline/mainline.ts`).
 * A feature adds its own in its `register.ts`, and begins one with `gathermanager.instance.onGatherStart`.
 */
export interface BattleMode<Factory extends basefactory = basefactory> {
  readonly type: GATHER_BATTLE_TYPE;
  /** What the player calls it. */
  readonly name: string;
  /** Where it is fought, how long and against whom; null: there is no such place. */
  map(start: GatherStart): MapCfg | null;
  /** Who comes, and what ends it. */
  readonly factory?: new (
    battle: gathercontrol,
  ) => Factory;
  readonly rules?: Partial<battlerules>;
  /** The device remembers an instrument plan for it under this name. */
  readonly ownPlan?: string;
  /** A prefab at the upper edge, in place of the share of the map's time; it asks `gathermanager.instance.battle`. */
  readonly hud?: string;
  /**
   * Tells the servers at once how it went, by `insist`. Their answer goes to `gathermanager.instance.settled`.
   */
  settle(outcome: Outcome, factory: Factory): void;
  /** It is only tried: nothing is settled, and lives cost nothing. */
  readonly isPractice?: boolean;
  /** The result's headline. */
  title?(map: MapCfg): string;
  /** Takes the place of the usual result. */
  readonly result?: ResultTip;
  /** The system that the player goes to from there. */
  readonly home?: number;
}

const modes = new Map<GATHER_BATTLE_TYPE, BattleMode>();

export function addBattleMode<Factory extends basefactory>(mode: BattleMode<Factory>): void {
  modes.set(mode.type, mode);
}

export function battleMode(type: GATHER_BATTLE_TYPE): BattleMode | undefined {
  return modes.get(type);
}
