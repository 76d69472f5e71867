import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/expedition/expeditioninfotip': () => {
    const line = { army: 32, level: 62, state: 1, times: 2 };
    tips.showTip('prefab/expedition/expeditioninfotip', { stage: 20, order: 2, line });
  },
  'prefab/expedition/expeditionchoosebufftip': () => {
    expeditionmanager.instance.updateExpeditionDB({ choose: [13, 25, 74], refreshNum: 4 });
    tips.showExpeditionChooseBuffTip();
  },
  'prefab/expedition/expeditionbuffbagtip': () => {
    expeditionmanager.instance.updateExpeditionDB({ buff: [13, 23, 34, 44, 55, 63, 73, 84, 15, 24, 33, 43] });
    tips.showExpeditionBuffBagTip();
  },
} satisfies Samples;
