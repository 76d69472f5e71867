import { commondefine } from '#data/commondefine';
import { LARGE_STAMINA_PILL } from '#data/goods';
import { itemmanager } from '#equipment/items/itemmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/tips/useitemtips': () => tipsmanager.instance.showUseItemTips(LARGE_STAMINA_PILL),
  'prefab/tips/userandomboxtip': () => {
    const [box] = itemmanager.instance.getItemTypeList(commondefine.ITEM_TYPE.BOX_RANDOM);
    tipsmanager.instance.showRandomBoxTips(box, console.log);
  },
} satisfies Samples;
