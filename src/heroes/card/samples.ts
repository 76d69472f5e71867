import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/genius/pethandbookinfotip': () => tipsmanager.instance.showGeniusHandbookInfoTip(10026),
} satisfies Samples;
