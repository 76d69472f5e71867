import { clientdb } from '#data/tables/clientdb';
import type { faqidata } from '#growth/instruments/faqidata';
import { faqimanager } from '#growth/instruments/faqimanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const instruments = faqimanager.instance;

/** Shows what has risen: one instrument by itself; several together, and then each effect that their stars brought. */
export function announceRise(ids: readonly number[]): void {
  const tips = tipsmanager.instance;
  if (ids.length === 1) {
    tips.showTip('prefab/faqi/faqiupstaronetips', { faqiData: ids[0] });
    return;
  }
  const effects = ids.flatMap(effectsOfRise);
  const next = () => {
    const faqiData = effects.shift();
    if (faqiData) tips.showTip('prefab/faqi/faqiupstaronetips', { faqiData, callBack: next });
  };
  tips.showTip('prefab/faqi/faqiupstarmoretips', { list: ids, callBack: next });
}

/** The instrument at each star on its way that has an effect to tell of; nothing for one that is new. */
function effectsOfRise(id: number): faqidata[] {
  const { oldStar, star: now } = instruments.getFaqiData(id);
  if (oldStar < 0) return [];
  const rows = Object.values(clientdb.instance.getData('faqiStarLv')?.[id] ?? {});
  return rows
    .filter(({ faqiLv, instruction }) => instruction && faqiLv >= oldStar && faqiLv <= now)
    .map(({ faqiLv: star }) => {
      const shown = instruments.createFaqiData(id);
      shown.setGrid({ protoId: id, star });
      return shown;
    });
}
