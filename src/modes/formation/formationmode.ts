import type { Fact } from '#battle/result/battleend';
import type { G_BATTLE_RESULT_TAB } from '#battle/world/gatherdefine';
import type { Row } from '#data/tables/tables';
import type { AttributeMap } from '#heroes/power/attributes';
import type { Fought } from '#modes/formation/fight/fight';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import type { Drop } from '#ui/goods/goods';
import type { Opening, Popups } from '#ui/popups/opentip';
import type { ViewParams } from '#ui/views/scenemanager';

/** What a battle of each type is begun with; a mode declares its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the modes
export interface EnemyData {}
export type BattleType = keyof EnemyData;

/** A side as the frame above the fight and the popups after it tell of it. */
export interface Plate {
  readonly name: string;
  readonly power: number;
  /** Who speaks for it. */
  readonly leader: soldiercfg;
}

export type Plates = readonly [ours: Plate, theirs: Plate];

/** What the servers answer to the report of a battle. */
export interface Answer {
  /** 1: won. */
  readonly battleResult?: number;
  readonly dropData?: readonly Drop[];
}
/** The same as the result's popup gets it, with who fought. */
export type Result = Answer & {
  readonly battleType: number;
  readonly battleResult: G_BATTLE_RESULT_TAB;
  readonly plates: Plates;
};
type ResultTip = { [Path in keyof Popups]: Result extends Opening<Path> ? Path : never }[keyof Popups];

/** The last three values of most reports: fight point, numbers of the fight by team position, attributes likewise. */
export type Check = readonly [
  checkFP: number,
  checkList: Readonly<Record<string, readonly number[]>>,
  checkPetAttr: Readonly<Record<string, AttributeMap>>,
];

/**
 * A kind of battle that fights by itself. A feature adds its own in its `register.ts` and begins one with
 * `battlemanager.instance.battleStart`. Without a word of its own the hero fights alone, in the lands of some chapter.
 */
export interface FormationMode<Type extends BattleType = BattleType> {
  readonly type: Type;
  /** Our teams, if it isn't the hero alone. */
  ours?(hero: soldiercfg, enemy: EnemyData[Type]): soldiercfg[][];
  /** Who stands there, team by team. */
  foes(enemy: EnemyData[Type]): soldiercfg[][] | Promise<soldiercfg[][]>;
  /** The floor, stage or row that is fought for; it belongs to the seed, the server adds the same. */
  stage?(enemy: EnemyData[Type]): number;
  /** What the player calls it: "第33层". */
  title(enemy: EnemyData[Type]): string;
  /** A row of `background`. */
  background?(enemy: EnemyData[Type]): number;
  /** Its view opens. */
  entered?(battle: FormationBattle & { readonly enemy: EnemyData[Type] }): void;
  /** Tells the servers, by `insist`; their answer goes to `battlemanager.instance.battleResultCbk`. */
  won(enemy: EnemyData[Type], check: Check, fought: Fought): void;
  /** Without it a defeat stays between the player and the device. */
  lost?(enemy: EnemyData[Type], check: Check, fought: Fought): void;
  /** What the usual result tells of a battle beside its rounds, in place of the damage. */
  fact?(enemy: EnemyData[Type], fought: Fought): Fact;
  /** Takes the place of the usual result. */
  result?(isWon: boolean): ResultTip | undefined;
  /** The next one of its battles, if there is one: offered with the result of a victory. */
  next?(enemy: EnemyData[Type]): { readonly words: string; readonly enemy: EnemyData[Type] } | undefined;
  /** Where the player goes from there. */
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
