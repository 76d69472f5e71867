import { type Own, opens } from '#ui/popups/named';

const tips = {
  showEquipOneBuyTip: opens('prefab/equip/equiponebuytip', 'shopType', 'currency'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
