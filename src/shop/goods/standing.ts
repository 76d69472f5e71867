/** What goods can ask of the player; the features that know it answer in their `register.ts`. */
export const standing = {
  /** 0: none yet. */
  arenaRank: (): number => 0,
  expeditionStars: (): number => Number.POSITIVE_INFINITY,
  hasGuild: (): boolean => false,
  guildLevel: (): number => 1,
  honour: (): number => 0,
};
