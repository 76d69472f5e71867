import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/faqi/faqiguideattrtips': () =>
    tipsmanager.instance.showTip('prefab/faqi/faqiguideattrtips', { guideId: 1001 }),
} satisfies Samples;
