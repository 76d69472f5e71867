import { type Own, opens } from '#ui/popups/named';

const tips = {
  showEquipMasterTip: opens('prefab/tips/equipmastertip', 'pos', 'type'),
  showEquipInfoTip: opens('prefab/equip/equipinfotip', 'equipList', 'slotId', 'equipSlotList'),
};
export default tips;

declare module '#ui/popups/named' {
  interface Tips extends Own<typeof tips> {}
}
