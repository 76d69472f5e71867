import { type Own, takes } from '#ui/popups/named';

const tips = {
  showGuildCopyRank: takes('prefab/guild/guildcopyranktip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
