import { type Own, opens, takes } from '#ui/popups/named';

const tips = {
  showRecommendFriend: opens('prefab/friend/friendrecommend'),
  showAddFriend: opens('prefab/friend/friendadd'),
  showPlayerInfo: takes('prefab/friend/friendinfo'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
