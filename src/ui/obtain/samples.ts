import { FORGE_STONE, GRADE_STONE } from '#data/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/obtain/obtainwaytip': () => tipsmanager.instance.showObtainwaytip(FORGE_STONE),
  'prefab/obtain/buyitemtips': () => tipsmanager.instance.showBuyItemTips(GRADE_STONE),
} satisfies Samples;
