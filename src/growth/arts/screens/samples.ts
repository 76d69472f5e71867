import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/wuxue/wuxueequip': () => tips.showTip('prefab/wuxue/wuxueequip', { index: 1 }),
  'prefab/wuxue/wuxueinfo': () => tips.showTip('prefab/wuxue/wuxueinfo', 3001),
  'prefab/wuxue/wuxuehelp': () => tips.showTip('prefab/wuxue/wuxuehelp', 0),
} satisfies Samples;
