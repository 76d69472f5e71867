import type { equipslotdata } from '#equipment/gear/equipslotdata';
import type { holydata } from '#equipment/gems/holydata';
import { holymanager } from '#equipment/gems/holymanager';

/** Free gems that are better than the one in a slot's socket, the best first. */
export const betterGems = ({ stoneTypeList }: equipslotdata, set?: holydata): holydata[] =>
  holymanager.instance
    .getUnHolyListByType(stoneTypeList)
    .filter((gem) => gem.getLevel() > (set?.getLevel() ?? 0))
    .sort((a, b) => b.getLevel() - a.getLevel());
