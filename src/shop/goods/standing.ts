/** What goods can require of the player; the features set these functions in their `register.ts`. */
export const standing = {
  /** Infinite without a place, 0 as long as it isn't known. */
  arenaRank: (): number => 0,
  expeditionStars: (): number => Number.POSITIVE_INFINITY,
  hasGuild: (): boolean => false,
  guildLevel: (): number => 1,
};
