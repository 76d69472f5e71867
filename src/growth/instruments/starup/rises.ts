import { faqimanager } from '#growth/instruments/faqimanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const instruments = faqimanager.instance;

/** Shows what has risen: one instrument by itself; several together, and then those whose skills are better now. */
export function announceRise(ids: readonly number[]): void {
  const tips = tipsmanager.instance;
  const rises = ids.map((id) => ({ faqiData: id, from: instruments.getFaqiData(id).oldStar }));
  if (rises.length === 1) {
    tips.showTip('prefab/faqi/faqiupstaronetips', rises[0]);
    return;
  }
  const better = rises.filter(
    ({ faqiData, from }) => from >= 0 && instruments.getFaqiData(faqiData).newsSince(from).length,
  );
  const next = () => {
    const rise = better.shift();
    if (rise) tips.showTip('prefab/faqi/faqiupstaronetips', { ...rise, callBack: next });
  };
  tips.showTip('prefab/faqi/faqiupstarmoretips', { list: ids, callBack: next });
}
