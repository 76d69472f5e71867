import { clientdb } from '#data/tables/clientdb';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/godwill/godwilltips': () =>
    tipsmanager.instance.showTip('prefab/godwill/godwilltips', clientdb.instance.getPetChallengeList(1)[0]),
} satisfies Samples;
