/** The kinds of formation battles. */
export enum G_BATTLE_TYPE_TAB {
  BattleLevel = 1,
  BattleArena = 2,
  BattleExpedition = 4,
  BattlePlayer = 6,
  BattleDailyCopy = 10,
  BattleMiJing = 16,
  BattleAuto = 17,
  BattleLabyrinth = 18,
  BattleCruise = 19,
  BattleTower = 20,
  BattleGuildFight = 21,
  BattleWorldBoss = 22,
  BattleLimitBattle = 23,
  BattleArtifact = 24,
  BattleOnline = 25,
  BattleBreak = 26,
  BattleZhenFaCopy = 27,
  BattleGuildWar = 28,
  BattleTrialRoad = 29,
  BattleGoldBoss = 30,
  BattleTest = 1001,
}

/** How many teams the sides have. */
export enum G_BATTLE_MODE_TAB {
  SINGLE_TEAM = 1,
  /** Several on both sides, pair by pair. */
  MULTIP_TEAM = 2,
  /** Those of the enemy come one after the other. */
  ENEMY_MULTIP_TEAM = 3,
}

export enum G_BATTLE_ATK_MODE_TAB {
  NORMAL = 1,
  /** A boss whose blows are counted: some of them call a skill. */
  ATKCOUNT = 2,
}

export enum SOLDIER_SIDE {
  OUR = 1,
  ENEMY = -1,
}

export enum SOLDIER_ENTER_STYLE {
  NONE = 0,
  MOVE_IN = 1,
}

/** Slots of a team: 1 to 3 in front, 4 to 6 behind them. */
export const G_BATTLE_POS_MAX_COUNT = 6;
export const G_BATTLE_MAX_ROUND_COUNT = 20;
/** Battle positions of the enemy are this plus the slot: slot 3 is 103. */
export const ENEMY_POS = 100;

export function G_GetBattleMode(battleType?: number): G_BATTLE_MODE_TAB {
  if (battleType === G_BATTLE_TYPE_TAB.BattleOnline) return G_BATTLE_MODE_TAB.MULTIP_TEAM;
  if (battleType === G_BATTLE_TYPE_TAB.BattleArtifact) return G_BATTLE_MODE_TAB.ENEMY_MULTIP_TEAM;
  return G_BATTLE_MODE_TAB.SINGLE_TEAM;
}

type Point = readonly [x: number, y: number];

/** Where our side stands, by slot from 1 on; the enemy mirrors it. */
const places: readonly Point[] = [
  [-130, 160],
  [-130, -70],
  [-130, -300],
  [-265, 60],
  [-265, -170],
  [-265, -400],
];

/** The places of both sides, ours first. */
export function G_GetBattlePetPostion(): [ours: readonly Point[], enemies: readonly Point[]] {
  return [places, places.map(([x, y]) => [-x, y] as const)];
}
