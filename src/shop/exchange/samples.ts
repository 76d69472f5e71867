import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

export default {
  'prefab/shop/shopexchangetip': () => tipsmanager.instance.showShopExchangeTip(SYS_VIEW_ENUM.ALTAR),
} satisfies Samples;
