import { clientdb } from '#data/tables/clientdb';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

export default {
  'prefab/treasure/treasuretip': () =>
    tipsmanager.instance.showTreasureTip(treasuremanager.instance.getTreasureByTypeID(170004)),
  'prefab/treasure/treasuresuittip': () =>
    tipsmanager.instance.showTreasureSuitTip(clientdb.instance.rows('treasuresuit')[0]),
} satisfies Samples;
