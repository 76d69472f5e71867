import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Drop } from '#ui/goods/goods';
import type { IconRecord } from '#ui/icons/c_icon';
import { basetip } from '#ui/popups/basetip';
import { flyMsg, openPath, openTip } from '#ui/popups/opentip';
import { type Call, tips } from '#ui/popups/tips';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import type { sysdata } from '#ui/systems/sysdata';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { showAfterBattle } from '#ui/views/showatrest';

/** The control record of a running activity. */
export interface ActivityRecord {
  tp: number;
}

const { Activity_23: GIFTS, Activity_34: GIFTS_ONCE } = commondefine.ACTIVITY_TP;

/** What higher floors know about limited gifts; they answer in their `register.ts`. */
export const limitedGifts = {
  /** The channel's store is looking at the game: nothing is offered. */
  inReview: (): boolean => false,
  record: (_type: number): ActivityRecord | null => null,
  /** Packs of an activity that are still for sale. */
  packs: (_type: number): readonly { num: number }[] => [],
};

/** Gifts open only while there is something to buy; false: there is nothing. */
const showsGifts =
  (path: string, type: number) =>
  (record = limitedGifts.record(type)): boolean => {
    if (!record || limitedGifts.inReview() || commondefine.IS_IOS_CHECK) return false;
    if (!limitedGifts.packs(type).some((pack) => pack.num > 0)) return false;
    openPath(path, record);
    return true;
  };

const showLimitGift = showsGifts('prefab/activity/limitgift', GIFTS);
const showLimitGiftOneTip = showsGifts('prefab/activity/activitytip34', GIFTS_ONCE);

/** Kinds of activities that open a popup of their own; the others are pages of the activity hub. */
export const activityTips = new Map<number, (record: object) => void>();

/** A popup of which there is one at a time. */
class Single {
  #tip: basetip | null = null;
  #newest = 0;

  constructor(readonly path: string) {}

  get tip(): basetip | null {
    return this.#tip?.valid ? this.#tip : null;
  }

  open(params?: unknown): void {
    const request = ++this.#newest;
    openPath(this.path, params, (root) => {
      const tip = root.getComponent(basetip);
      if (request === this.#newest) this.#tip = tip;
      else tip?.hide();
    });
  }

  close(): void {
    this.#newest++;
    this.#tip?.hide();
    this.#tip = null;
  }
}

const loading = new Single('prefab/tips/loadingtip');
const attributes = new Single('prefab/tips/attrchangetip');
/** The attribute popup is on its way out. */
const LEAVING = 3;

/** Opens popups: `tipsmanager.instance.showHelpTip(800)`. */
export const tipsmanager = {
  instance: {
    ...tips,
    /** Any popup by its path; `created` comes after the popup got its parameters. */
    showTip: openTip,
    flyMsg,
    /** Why something can't be done, with the sound of a refusal in place of the click's. */
    refuse(reason: string): void {
      audiomanager.instance.playEffect(AudioConfig.UI_Warning);
      this.flyMsg(reason);
    },
    showLimitGift,
    showLimitGiftOneTip,

    showTipBySysData(
      system: Pick<sysdata, 'rootPrefab'>,
      params?: unknown,
      created?: Call<Node>,
      siblingIndex?: number,
    ): void {
      if (system.rootPrefab) openPath(system.rootPrefab, params, created, siblingIndex);
    },

    /** What the player just got; `onClosed` when it was looked at. It covers no battle. */
    showGetRewardTip(drops: readonly Drop[] | null | undefined, onClosed?: () => void): void {
      if (!drops) return;
      eventmanager.getInstance().emit(UI_EVT.UPDATE_RED_POINT);
      showAfterBattle(() => {
        audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin2);
        openTip('prefab/common/getrewardtip', { drops, onClosed });
      });
    },

    /** The callback gets 1 for the left button and 2 for the right one; with `showMode` 2 there is only the right one. */
    showConfirm(
      callback?: Call<number> | null,
      title?: string | null,
      tips?: string | null,
      text1?: string | null,
      text2?: string | null,
      showMode = 1,
      canTouchMask = true,
    ): void {
      const db = clientdb.instance;
      if (commondefine.IS_IOS_CHECK && tips === text(112019)) {
        flyMsg(text(203670, db.getBaseVoById('item', commondefine.ITEM_DIAMOND)?.name ?? ''));
      } else {
        const params = { callback, title, tips, text1, text2, showMode, canTouchMask };
        openTip('prefab/tips/confirmtip', params);
      }
    },

    showActivityTipByTP(record: ActivityRecord): void {
      const show = activityTips.get(record.tp);
      if (show) show(record);
      else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.DAILY_ACTIVITY, { ...record });
    },

    /** What changed in the hero's attributes; a popup that is still there takes the news over. */
    showAttrChangeTip(titleData: unknown, changeAttr: unknown): void {
      const tip = attributes.tip as (basetip & { getStatus(): number; receive(change: object): void }) | null;
      if (tip && tip.getStatus() !== LEAVING) tip.receive({ titleData, changeAttr });
      else attributes.open({ titleData, changeAttr });
    },

    showLoadingTip(): void {
      if (!loading.tip) loading.open();
    },
    hideLoadingTip(): void {
      loading.close();
    },

    /** `source` tells the popup where it was asked for. */
    showOpponentInfo(info: object, source?: unknown): void {
      openPath('prefab/tips/opponentinfo', source ? { ...info, source } : info);
    },

    showIconInfoTip(data: IconRecord, useEnable?: boolean, getWayEnable?: boolean, created?: Call<Node>): void {
      openTip('prefab/tips/iconinfotip', { data, useEnable, getWayEnable }, created);
    },
    showObtainwaytip(itemID: number, created?: () => void): void {
      openTip('prefab/obtain/obtainwaytip', itemID, created);
    },
    showBuyItemTips(itemID?: number | null): void {
      if (itemID) openTip('prefab/obtain/buyitemtips', itemID);
    },
    showUseItemTips(itemID?: number | null): void {
      if (itemID) openPath('prefab/tips/useitemtips', itemID);
    },
    /** Lies beneath the popups that are open. */
    showAwakeSuccessTip(params: unknown): void {
      openPath('prefab/tips/awakesuccesstip', params, undefined, 0);
    },
  },
};
