import { fills, type Own } from '#ui/popups/named';

const tips = {
  showGuildJoinConditionTip: fills('prefab/guild/guildjoinconditiontip'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
