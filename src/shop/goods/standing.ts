/** What goods can ask of the player; the features that know it answer in their `register.ts`. */
export const standing = {
  /** Infinite without a place. */
  arenaRank: (): number => Number.POSITIVE_INFINITY,
  expeditionStars: (): number => Number.POSITIVE_INFINITY,
  hasGuild: (): boolean => false,
  guildLevel: (): number => 1,
};
