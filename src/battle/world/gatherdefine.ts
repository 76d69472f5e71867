/** Battles that belong to no mode's folder; each mode has its own number in its `battletype.ts`. */
export enum GATHER_BATTLE_TYPE {
  主线关卡 = 1,
  测试 = 100,
}

/** Whether a stage is a level for three players: those of the main line have lower ids. */
export const isForThree = (mapId: number): boolean => mapId > 20_000;

export enum GATHER_BATTLE_MODEL {
  test = 0,
  solo = 1,
  team = 2,
}

export enum SKILL_TYPE {
  /** A pick that is a battle item. */
  NONE = 0,
  zhu_dong = 1,
  bei_dong = 2,
  /** Strikes by contact. */
  wu_qi = 3,
}

/** Styles of the numbers that rise from a fighter. */
export enum GATHER_LABEL_TYPE {
  HURT = 0,
  CURE = 1,
  CIRT = 2,
}

export enum GATHER_RANDOM_TYPE {
  ITEM = 0,
  PROB = 1,
  ENEMY_POS = 2,
}

export enum G_BATTLE_RESULT_TAB {
  Win = 1,
  Failed = 2,
}
