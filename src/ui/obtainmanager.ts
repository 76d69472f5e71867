import { clientdb } from '#data/clientdb';
import { commondefine } from '#data/commondefine';
import { tipsmanager } from '#ui/tipsmanager';

/** Shows where things come from. */
export class obtainmanager {
  static readonly instance = new obtainmanager();

  /** `flyNotEnough` also tells that there is too little of it. */
  showObtainTip(itemID: number, flyNotEnough = false): void {
    const tips = tipsmanager.instance;
    if (itemID === commondefine.ITEM_GOLD) tips.showBuyGoldTip();
    else if (itemID === commondefine.ITEM_DIAMOND_BUY) {
      if (!commondefine.IS_IOS_CHECK) tips.showBuyDiamondTip();
    } else {
      const db = clientdb.instance;
      const name = db.getBaseDataByID(itemID).baseData?.name ?? '';
      tips.showObtainwaytip(itemID, flyNotEnough ? () => tips.flyMsg(db.getTextByID(203670, name)) : undefined);
    }
  }
}
