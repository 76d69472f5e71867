import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/onhook/newbietaskTip'() {
    newbietaskmanager.instance.setNewbieTaskDB({ taskID: 7, taskValue: 2, state: 0 });
    tipsmanager.instance.showNewbieTaskTip();
  },
} satisfies Samples;
