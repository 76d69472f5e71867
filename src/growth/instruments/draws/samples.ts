import { INSTRUMENT_ESSENCE } from '#data/goods';
import type { Node } from '#engine/node';
import { pools, priceOf } from '#growth/instruments/draws/draw';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const IDS = [235003, 237001, 234003, 233002, 234004, 236007, 233005, 233001, 236013, 235006];

/** The eighth instrument was complete already, so it was turned into essence. */
function results(times: number): () => void {
  return () => {
    const dropData = Array.from({ length: times }, (_, i) => {
      const id = times === 1 ? IDS[1] : i < IDS.length ? IDS[i] : 233001 + (i % 5);
      const isFull = i % IDS.length === 7;
      return isFull
        ? { objectID: INSTRUMENT_ESSENCE, objectCount: 30, originalId: id }
        : { objectID: id, objectCount: 1 };
    });
    const [pool] = pools();
    const params = { dropData, times, pool, price: priceOf(pool, times) };
    tipsmanager.instance.showTip('prefab/faqi/faqidroptips', params, (root: Node) => {
      // Skips the animation, which takes too long with thirty things.
      const tip = root.getComponent(basetip)!;
      if (times > IDS.length) tip.once(() => tip.onTouchMask(), 0.6);
    });
  };
}

export default {
  'prefab/faqi/faqidroptips': results(10),
  'prefab/faqi/faqidrawprobtips': () => tipsmanager.instance.showTip('prefab/faqi/faqidrawprobtips', {}),
  'draws/one': results(1),
  'draws/thirty': results(30),
} satisfies Samples;
