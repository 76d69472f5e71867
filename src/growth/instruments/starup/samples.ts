import { faqimanager } from '#growth/instruments/faqimanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;
const instruments = faqimanager.instance;

const rise = (from: number, star: number) => () => {
  const faqiData = instruments.createFaqiData(237001);
  faqiData.setGrid({ protoId: 237001, star });
  tips.showTip('prefab/faqi/faqiupstaronetips', { faqiData, from });
};

export default {
  'prefab/faqi/faqiinfotips': () => tips.showTip('prefab/faqi/faqiinfotips', instruments.getFaqiData(233001)),
  'prefab/faqi/faqiattrtips': () => tips.showTip('prefab/faqi/faqiattrtips', { faqiId: 233001 }),
  'prefab/faqi/faqiupstaronetips': rise(9, 10),
  'starup/far': rise(2, 16),
  'starup/new': rise(-1, 0),
  'prefab/faqi/faqiupstarmoretips': () =>
    tips.showTip('prefab/faqi/faqiupstarmoretips', { list: [233001, 233002, 233003, 234001, 235004, 236002, 237001] }),
} satisfies Samples;
