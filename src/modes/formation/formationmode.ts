import type { Fact } from '#battle/result/battleend';
import type { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';
import type { AttributeMap } from '#heroes/power/attributes';
import type { Fought } from '#modes/formation/fight/fight';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { Drop } from '#ui/goods/goods';
import type { Opening, Popups } from '#ui/popups/opentip';
import type { ViewParams } from '#ui/views/scenemanager';

/** What a battle of each type begins with; each mode declares its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the modes
export interface EnemyData {}
export type BattleType = keyof EnemyData;

/** What the frame above the fight and the popups after it show of a side. */
export interface Plate {
  readonly name: string;
  readonly power: number;
  /** The fighter whose face stands for the side. */
  readonly leader: soldiercfg;
}

export type Plates = readonly [ours: Plate, theirs: Plate];

/** What the servers answer to the report of a battle. */
export interface Answer {
  /** 1: won. */
  readonly battleResult?: number;
  readonly dropData?: readonly Drop[];
}
/** The answer as the result's popup gets it, with both sides. */
export type Result = Answer & {
  readonly battleType: number;
  readonly battleResult: G_BATTLE_RESULT_TAB;
  readonly plates: Plates;
};
type ResultTip = { [Path in keyof Popups]: Result extends Opening<Path> ? Path : never }[keyof Popups];

/** The last three values of most reports: fight point; by team position, numbers of the fight, and attributes. */
export type Check = readonly [
  checkFP: number,
  checkList: Readonly<Record<string, readonly number[]>>,
  checkPetAttr: Readonly<Record<string, AttributeMap>>,
];

/**
 * A kind of battle that fights by itself. A feature adds its own in its `register.ts` and begins one with
 * `battlemanager.instance.battleStart`. By default the hero fights alone, in the land of a random chapter.
 */
export interface FormationMode<Type extends BattleType = BattleType> {
  readonly type: Type;
  /** Our teams, if it isn't the hero alone. */
  ours?(hero: soldiercfg, enemy: EnemyData[Type]): soldiercfg[][];
  /** The foes, team by team. */
  foes(enemy: EnemyData[Type]): soldiercfg[][] | Promise<soldiercfg[][]>;
  /** The floor, stage or row that is fought for. It is added to the seed; the server has to add the same. */
  stage?(enemy: EnemyData[Type]): number;
  /** The name that the player sees: "第33层". */
  title(enemy: EnemyData[Type]): string;
  /** A row of `background`. */
  background?(enemy: EnemyData[Type]): number;
  /** Called when its view opens. */
  entered?(battle: FormationBattle & { readonly enemy: EnemyData[Type] }): void;
  /** Reports a victory, by `insist`; the servers' answer goes to `battlemanager.instance.battleResultCbk`. */
  won(enemy: EnemyData[Type], check: Check, fought: Fought): void;
  /** Reports a defeat; without it the servers hear of victories only. */
  lost?(enemy: EnemyData[Type], check: Check, fought: Fought): void;
  /** What the usual result shows beside the rounds; without it, the damage. */
  fact?(enemy: EnemyData[Type], fought: Fought): Fact;
  /** A popup in place of the usual result. */
  result?(isWon: boolean): ResultTip | undefined;
  /** The next battle, which is offered with the result of a victory. */
  next?(enemy: EnemyData[Type]): { readonly words: string; readonly enemy: EnemyData[Type] } | undefined;
  /** Where the player goes after the battle. */
  home(enemy: EnemyData[Type]): readonly [system: number, params?: ViewParams];
}

const modes = new Map<number, FormationMode>();

export function addFormationMode<Type extends BattleType>(mode: FormationMode<Type>): void {
  modes.set(mode.type, mode as unknown as FormationMode);
}

export function formationMode(type: number): FormationMode | undefined {
  return modes.get(type);
}

export interface FormationStart {
  readonly mode: FormationMode;
  readonly enemy: EnemyData[BattleType];
}

/** A battle that runs: it was decided before its first picture. */
export interface FormationBattle extends FormationStart {
  readonly battleType: number;
  /** Its land and music. */
  readonly background: Row<'background'>;
  /** Lists of teams. */
  readonly ourFightList: readonly (readonly soldiercfg[])[];
  readonly enemyFightList: readonly (readonly soldiercfg[])[];
  readonly fought: Fought;
}
