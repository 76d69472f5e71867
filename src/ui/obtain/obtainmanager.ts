import { commondefine, kindOf } from '#data/commondefine';
import { DIAMOND, GOLD, PAID_DIAMOND } from '#data/goods';
import type { ObjectRecord } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { idOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const { DAILY_ACTIVITY, RECHARGE, SHOP, WUXUE } = SYS_VIEW_ENUM;

/** Kind of object -> column with its ways, where that isn't `wayNum`. */
const WAY_COLUMNS: Record<number, string> = {
  [commondefine.T_SPIRITE]: 'fragmentWayNum',
  [commondefine.T_EQUIP_FRAGMENT]: 'fragmentWayNum',
  [commondefine.T_BATTLE_PET_FRAGMENT]: 'fragmentWayNum',
  [commondefine.T_AWAKE_ITEM]: 'obtainWay',
  [commondefine.T_MACHA]: 'obtainWay',
  [commondefine.T_TREASURE]: 'obtainWay',
  [commondefine.T_TREASURE_FRAGMENT]: 'obtainWay',
};

/** The ways to get objects: rows of the table `obtainway`. */
export class obtainmanager {
  static readonly instance = new obtainmanager();

  /** Whether an activity of this index type runs for the player; set by the activities in their `register.ts`. */
  hasActivity: (indexType: number) => boolean = () => false;
  /** Whether a shop is open for the player; set by the shops in their `register.ts`. */
  isShopOpen: (shopType: number) => boolean = () => false;

  /** Whether the player can go this way: its screen exists and is open, and its page, too. */
  isWayOpen({ jump, jumpParam: [first = 0, second] }: Row<'obtainway'>): boolean {
    if (jump === SHOP && second) return this.isShopOpen(first);
    if (jump === DAILY_ACTIVITY && first && !this.hasActivity(first)) return false;
    const systems = systemmanager.instance;
    // If `first` is the id of a page, it is higher than that of the system.
    return systems.isOpenSys(jump) && (first < jump || systems.isOpenSys(first));
  }

  /** Whether to show where to get more of an object: not for diamonds while an app store reviews the game. */
  isOffered(itemID: number): boolean {
    return !commondefine.IS_IOS_CHECK || (itemID !== DIAMOND && itemID !== PAID_DIAMOND);
  }

  showObtainTip(itemID: number): void {
    const tips = tipsmanager.instance;
    if (itemID === GOLD) tips.showBuyGoldTip();
    else if (itemID !== PAID_DIAMOND) tips.showObtainwaytip(itemID);
    else if (this.isOffered(itemID)) tips.showBuyDiamondTip();
  }

  /** The ways to get an object; without activities while an app store reviews the game. */
  waysTo(record: Pick<ObjectRecord, 'getBase' | 'getID'> | null): Row<'obtainway'>[] {
    const row = record?.getBase();
    if (!record || !row) return [];
    const ids: number[] = row[WAY_COLUMNS[kindOf(idOf(record))] ?? 'wayNum'] ?? [];
    const ways = ids.map((id) => clientdb.instance.getData('obtainway')?.[id]).filter((way) => way !== undefined);
    return commondefine.IS_IOS_CHECK ? ways.filter((way) => way.jump !== DAILY_ACTIVITY) : ways;
  }

  /** For buttons of tasks: goes this way, or tells the player which level he needs. */
  follow(wayID: number): void {
    const level = clientdb.instance.getData('obtainway')?.[wayID]?.openLevel ?? 0;
    if (level > systemmanager.instance.playerLevel) tipsmanager.instance.refuse(text(104043, level));
    else this.gotoViewByObtainWayID(wayID);
  }

  /** Position of the page on the screen that a way leads to, from 0. */
  pageOf({ jump, jumpParam }: Row<'obtainway'>): number {
    const [first = 0] = jumpParam;
    if (jump === WUXUE || jump === SHOP) return first;
    const isTab = jumpParam.length === 1 && first > 10;
    return isTab ? systemmanager.instance.getPageIndex(jump, first) : 0;
  }

  gotoViewByObtainWayID(wayID: number): void {
    const way = clientdb.instance.getData('obtainway')?.[wayID];
    if (!way) {
      console.warn(`no obtain way ${wayID}`);
      return;
    }
    const { jump, jumpParam } = way;
    const [first = 0] = jumpParam;
    if (jump === RECHARGE) {
      tipsmanager.instance.showRechargeView();
      return;
    }
    if (jump === DAILY_ACTIVITY && !this.hasActivity(first)) {
      tipsmanager.instance.flyMsg(text(400240));
      return;
    }
    scenemanager.instance.changeViewBySysID(jump, {
      jumpParam,
      pageIdx: this.pageOf(way),
      isClearTips: true,
      obtainCfg: way,
      ...(jump === DAILY_ACTIVITY && { tp: first || 1 }),
    });
  }
}
