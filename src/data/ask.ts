/** The fields of the player's record that lower floors read. */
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
 * Questions that lower floors have for higher ones. The feature that knows the answer sets its function here, in its
 * `register.ts`: `ask.roleVo = () => playerdata.instance.getRoleVo()`. Until then the defaults below answer.
 */
export const ask = {
  roleID: (): number => 0,
  roleVo: (): RoleVo | null => null,
  vipLevel: (): number => 0,
  /** Requests another player's record. Call `askForRole`, which also picks the right answer. */
  queryRole: (_roleID: number): void => {},
  isFriend: (_roleID: number): boolean => false,
  isPlayerInBlacklist: (_roleID: number): boolean => false,
  /** True while the player steers his hero in a battle, which popups would cover. */
  isFighting: (): boolean => false,
  /** Requests the purchase of an object from the table `shopitem`; the answer is the event `PLAYER_BUY_ITEM`. */
  buyShopItem: (_objectID: number, _count: number): void => {},
  /** The fight points that these attributes are worth. */
  fightPoint: (_attributes: Record<string, number>): number => 0,
  /** Whole seconds. */
  serverTime: (): number => Math.floor(Date.now() / 1000),
  /** Highest hero level. */
  maxPetLevel: (): number => Number.POSITIVE_INFINITY,
  /** The row of a main-line stage, and of a three-player stage. */
  stage: (_id: number): { chapter: number; map: number } | null => null,
  teamStage: (_id: number): { mapNumber: number } | null => null,
};
