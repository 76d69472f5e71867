import { commondefine, kindOf } from '#data/commondefine';
import type { Node } from '#engine/node';
import { petmanager } from '#heroes/hero/petmanager';
import type { Drop } from '#ui/goods/goods';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

const tips = tipsmanager.instance;

/** Shows new heroes one after the other, each on his own screen; further copies are shown like other rewards. */
export function welcome(drops: readonly Drop[]): void {
  const all = petmanager.instance.getHeroes().map((one) => one.getBase().ID);
  // Their records may come after the answer.
  const isNew = ({ objectID, objectCount }: Drop) =>
    kindOf(objectID) === commondefine.T_PET && all.filter((id) => id === objectID).length <= objectCount;
  const copies = drops
    .map((drop) => ({ ...drop, objectCount: drop.objectCount - Number(isNew(drop)) }))
    .filter(({ objectCount }) => objectCount > 0);
  const meet = ([hero, ...others]: number[]): void => {
    if (!hero) {
      if (copies.length) tips.showGetRewardTip(copies);
      return;
    }
    tips.showTip('prefab/summon/s_tenpetshow', hero, (root: Node) => {
      root.getComponent(basetip)!.setHideCallFunc(() => meet(others));
    });
  };
  meet(drops.filter(isNew).map(({ objectID }) => objectID));
}
