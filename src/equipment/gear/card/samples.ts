import { equipmanager } from '#equipment/gear/equipmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  /** A piece of the bag beside the one that it would replace. */
  'prefab/equip/equipinfotip': () => {
    const equipment = equipmanager.instance;
    const slots = equipment.equipSlotList;
    const worn = slots.at(-1)?.equip ?? slots[0].equip!;
    const other = equipment.getUnequippedList().findLast(({ type }) => type === worn.type);
    tipsmanager.instance.showEquipInfoTip(other ? [worn, other] : [worn], worn.equipSlotData?.svrID, slots);
  },
} satisfies Samples;
