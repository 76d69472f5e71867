import { clientdb } from '#data/tables/clientdb';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/onhook/unlockmap': () => tips.showTip('prefab/onhook/unlockmap', 2),
  'prefab/onhook/unlockskill': () =>
    tips.showTip(
      'prefab/onhook/unlockskill',
      clientdb.instance
        .rows('skill')
        .map(({ ID }) => ID)
        .slice(0, 2),
    ),
  'prefab/tips/maprewardpreviewtip': () => tips.showTip('prefab/tips/maprewardpreviewtip', 4),
} satisfies Samples;
