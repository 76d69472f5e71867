import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/trialroad/trialroadtip': () => tipsmanager.instance.showTip('prefab/trialroad/trialroadtip', { mapID: 1 }),
  'prefab/trialroad/trialroadstarrewardtip': () =>
    tipsmanager.instance.showTip('prefab/trialroad/trialroadstarrewardtip', 1),
} satisfies Samples;
