import { commondefine } from '#data/commondefine';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;

export default {
  'prefab/faqi/faqichoosetips': () =>
    tips.showTip('prefab/faqi/faqichoosetips', { faqiType: commondefine.FAQI_TYPE.ZHU, pos: 4 }),
  'prefab/faqi/faqiequipinfotips': () => tips.showEquptInfo(233001),
  'prefab/faqi/faqiseltips': () => tips.showFaQiSelTips(),
} satisfies Samples;
