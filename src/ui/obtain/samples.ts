import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/obtain/obtainwaytip': () => tipsmanager.instance.showObtainwaytip(40102),
  'prefab/obtain/buyitemtips': () => tipsmanager.instance.showBuyItemTips(40101),
} satisfies Samples;
