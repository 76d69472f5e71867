import { mysterymanager } from '#activity/merchant/mysterymanager';
import { ask } from '#data/ask';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/onhook/mysterytip'() {
    mysterymanager.instance.setMysteryDB({ refreshTime: ask.serverTime(), number: 3, eventID: 23 });
    tipsmanager.instance.showMysteryTip();
  },
} satisfies Samples;
