import type { GatherStart } from '#battle/entry/gatherstart';
import type { BattleEnd } from '#battle/result/battleend';
import type { basefactory } from '#battle/waves/basefactory';
import type { battlerules } from '#battle/world/battlerules';
import type { gathercontrol } from '#battle/world/gathercontrol';
import type { MapCfg } from '#battle/world/gatherstate';
import type { Cost } from '#data/tools/costs';
import type { Opening, Popups } from '#ui/popups/opentip';

/** The popups that can show how a battle ended. */
type ResultTip = { [Path in keyof Popups]: BattleEnd extends Opening<Path> ? Path : never }[keyof Popups];

/** What the servers are told of a battle that has ended. */
export interface Outcome {
  readonly isWon: boolean;
  /** The stage, or whatever else the mode's place is called. */
  readonly mapId: number;
  readonly seconds: number;
  /** How much of the map's time was played, in ten-thousandths. */
  readonly progress: number;
  readonly kills: number;
}

/** What a hero can do is drawn at random before his battle begins. */
export interface SkillDraw {
  /** So many single levels of skills. */
  times(): number;
  /** All of it anew, for a price; the servers' answer raises `RAND_SKILL`. */
  readonly again?: { cost(): Cost; send(): boolean };
}

export type FactoryClass<Factory> = new (battle: gathercontrol) => Factory;

/**
 * A kind of battle that the thumb steers. What it leaves out goes like the main line (`battle/mainline/mainline.ts`);
 * `battle/README.md` tells how to add one.
 */
export interface BattleMode<Factory extends basefactory = basefactory> {
  /** By which the servers know it too: the id of its screen, where the protocol has no older number for it. */
  readonly type: number;
  /** What the player calls it. */
  readonly name: string;

  // --- how it begins

  /** Its place, how long it lasts, and how strong the foes are; null: there is no such place. */
  map(start: GatherStart): MapCfg | null;
  /** A name and a line below it, over the field as it begins; nothing unless given. */
  opening?(map: MapCfg): readonly [name: string, line: string];
  /**
   * The player has an instrument plan for it alone, which the device remembers under this name; spare instruments don't
   * take its empty slots.
   */
  readonly ownPlan?: string;
  /** What `tipsmanager.instance.showRandomskillstip({ battleType })` draws; it then begins the battle. */
  readonly draw?: SkillDraw;

  // --- how it runs

  /**
   * Brings the foes, and knows what ends it; otherwise the waves of the map come, and a boss ends it. Its code arrives
   * with the battle's.
   */
  readonly factory?: () => Promise<FactoryClass<Factory>>;
  readonly rules?: Partial<battlerules>;
  /** Rows of `monster` that the factory brings, where the map has no waves. */
  cast?(): readonly number[];
  /** A prefab at the upper edge, in place of experience, time and kills; it asks `gathermanager.instance.battle`. */
  readonly hud?: string;
  /** One that stands on the ground, before the foes. */
  readonly scenery?: string;
  /**
   * Asks its own servers for another life, where the protocol has a request for it; their answer goes to
   * `gathermanager.instance.revived`. Otherwise `SceneGather` sells it.
   */
  revive?(): boolean;

  // --- how it ends

  /** Tells the servers at once how it went, by `insist`; their answer goes to `gathermanager.instance.settled`. */
  settle(outcome: Outcome, factory: Factory): void;
  /** It is only tried: nothing is brought home, and lives cost nothing. */
  readonly isPractice?: boolean;
  /** How far one got, where that counts instead of a victory. */
  score?(factory: Factory): BattleEnd['score'];
  /** The result's headline; otherwise the mode's name. */
  title?(map: MapCfg): string;
  /** What a victory there opens, asked before the servers have settled it. */
  opens?(map: MapCfg): BattleEnd['opened'];
  /** A popup in place of the usual result. */
  readonly result?: ResultTip;
  /** The system that the player goes to from there; otherwise the idle map. */
  readonly home?: number;
}

const modes = new Map<number, BattleMode>();

export function addBattleMode<Factory extends basefactory>(mode: BattleMode<Factory>): void {
  const other = modes.get(mode.type);
  if (other && other.name !== mode.name)
    throw new Error(`${other.name} and ${mode.name} are both battle ${mode.type}: take the id of its screen`);
  modes.set(mode.type, mode);
}

export function battleMode(type: number): BattleMode | undefined {
  return modes.get(type);
}
