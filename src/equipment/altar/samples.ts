import { clientdb } from '#data/tables/clientdb';
import { itemmanager } from '#equipment/items/itemmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/altar/otherremovetip': () => {
    const [{ itemId, ...gives }] = clientdb.instance.rows('decompose');
    tipsmanager.instance.showTip('prefab/altar/otherremovetip', {
      item: itemmanager.instance.getItem(itemId),
      ...gives,
    });
  },
} satisfies Samples;
