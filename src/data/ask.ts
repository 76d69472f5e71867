/** The player record, as far as lower floors read it. */
export interface RoleVo {
  level: number;
  gold: number;
  diamond: number;
  payDiamond: number;
  hp: number;
  exp: number;
  /** Portrait and its frame. */
  face?: number;
  frame?: number;
}

/**
 * What the lower floors ask of the higher ones. The owner puts its answer here in its `register.ts`
 * (`ask.roleVo = () => playerdata.instance.getRoleVo()`); until then the answer is "nothing".
 */
export const ask = {
  roleID: (): number => 0,
  roleVo: (): RoleVo | null => null,
  vipLevel: (): number => 0,
  /** Asks for another player's record, which comes as `PLAYER_QUERY_ROLE_DETAILINFO`: `askForRole` hears the right one. */
  queryRole: (_roleID: number): void => {},
  /** Whether another player is a friend, or was shut out. */
  isFriend: (_roleID: number): boolean => false,
  isPlayerInBlacklist: (_roleID: number): boolean => false,
  /** Whether the player steers his hero through a battle: a popup would cover it. */
  isFighting: (): boolean => false,
  /** Asks for so many purchases of an object in `shopitem`; the answer is `PLAYER_BUY_ITEM`. */
  buyShopItem: (_objectID: number, _count: number): void => {},
  /** What a map of attributes is worth. */
  fightPoint: (_attributes: Record<string, number>): number => 0,
  /** Whole seconds. */
  serverTime: (): number => Math.floor(Date.now() / 1000),
  /** Highest hero level. */
  maxPetLevel: (): number => Number.POSITIVE_INFINITY,
  /** Rows of the main line's and of the three-player stages. */
  stage: (_id: number): { chapter: number; map: number } | null => null,
  teamStage: (_id: number): { mapNumber: number } | null => null,
};
