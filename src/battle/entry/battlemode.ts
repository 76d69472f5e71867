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

/** What the servers are told about a battle that has ended. */
export interface Outcome {
  readonly isWon: boolean;
  /** Id of the stage, or of the place in another mode. */
  readonly mapId: number;
  readonly seconds: number;
  /** How much of the map's time was played, in ten-thousandths. */
  readonly progress: number;
  readonly kills: number;
}

/** Skills that are drawn at random before the battle begins. */
export interface SkillDraw {
  /** How many levels of skills are drawn. */
  times(): number;
  /** Draws them all again, for a price: `send` asks the servers, and their answer raises `RAND_SKILL`. */
  readonly again?: { cost(): Cost; send(): boolean };
}

export type FactoryClass<Factory> = new (battle: gathercontrol) => Factory;

/**
 * A mode of the battle that the thumb steers. What it leaves out works as in the main line
 * (`battle/mainline/mainline.ts`); `battle/README.md` tells how to add one.
 */
export interface BattleMode<Factory extends basefactory = basefactory> {
  /** The number that the protocol has for it, otherwise the id of its screen. */
  readonly type: number;
  /** What the player calls it. */
  readonly name: string;

  // --- how it begins

  /** Its place, how long it lasts, and how strong the foes are; null: there is no such place. */
  map(start: GatherStart): MapCfg | null;
  /** Title and subtitle, shown as the battle begins; none if left out. */
  opening?(map: MapCfg): readonly [name: string, line: string];
  /**
   * Name of an instrument plan for this mode alone, kept on the device. Its empty slots aren't filled with spare
   * instruments.
   */
  readonly ownPlan?: string;
  /** What `tipsmanager.instance.showRandomskillstip({ battleType })` draws; it then begins the battle. */
  readonly draw?: SkillDraw;

  // --- how it runs

  /**
   * Makes the foes, and decides when the battle ends. Without it the waves of the map come; their boss ends it or, if
   * there is none, the end of the map's time. Its code is loaded with the battle's.
   */
  readonly factory?: () => Promise<FactoryClass<Factory>>;
  readonly rules?: Partial<battlerules>;
  /** Rows of `monster` that the factory brings, where the map has no waves. */
  cast?(): readonly number[];
  /** A prefab at the upper edge, instead of experience, time and kills. It finds the battle in `gathermanager`. */
  readonly hud?: string;
  /** A prefab on the ground, drawn over the foes. */
  readonly scenery?: string;
  /**
   * Asks for another life with the mode's own request, if the protocol has one; its answer goes to
   * `gathermanager.instance.revived`. Otherwise `SceneGather` sells lives.
   */
  revive?(): boolean;

  // --- how it ends

  /** Reports the outcome to the servers, by `insist`; their answer goes to `gathermanager.instance.settled`. */
  settle(outcome: Outcome, factory: Factory): void;
  /** A battle to practise: no rewards, and lives are free. */
  readonly isPractice?: boolean;
  /** What the result shows if the mode counts how far the player got, instead of a victory. */
  score?(factory: Factory): BattleEnd['score'];
  /** The result's headline; otherwise the mode's name. */
  title?(map: MapCfg): string;
  /** What a victory opens; called before the servers have settled it. */
  opens?(map: MapCfg): BattleEnd['opened'];
  /** A popup in place of the usual result. */
  readonly result?: ResultTip;
  /** The screen that the player returns to; otherwise the idle map. */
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
