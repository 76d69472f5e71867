import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/bounty/bountychoosetip': () =>
    tipsmanager.instance.showBountyChooseTip({ key: 1, index: 1, choose: [], callback: () => {} }),
} satisfies Samples;
