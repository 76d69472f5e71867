import { EQUIP_MASTER } from '#equipment/pieces/bonuses';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/tips/equipmastertip': () => tipsmanager.instance.showEquipMasterTip(1, EQUIP_MASTER.STRONG),
} satisfies Samples;
