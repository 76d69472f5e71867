import { commondefine } from '#data/commondefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Drop } from '#ui/goods/goods';
import type { Call, Tips } from '#ui/popups/named';
import { flyMsg, openPath, openTip } from '#ui/popups/opentip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import type { sysdata } from '#ui/systems/sysdata';
import { showAfterBattle } from '#ui/views/showatrest';

const named = import.meta.glob<Partial<Tips>>('/src/*/**/tips.ts', { eager: true, import: 'default' });

/** Opens popups: `tipsmanager.instance.showHelpTip(800)`. */
export const tipsmanager = {
  instance: {
    /** What the features open under names. */
    ...(Object.assign({}, ...Object.values(named)) as Tips),
    /** Any popup by its path; `created` comes after the popup got its parameters. */
    showTip: openTip,
    flyMsg,
    /** Why something can't be done, with the sound of a refusal in place of the click's. */
    refuse(reason: string): void {
      audiomanager.instance.playEffect(AudioConfig.UI_Warning);
      this.flyMsg(reason);
    },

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
        flyMsg(text(203670, db.getBaseVoById('item', DIAMOND)?.name ?? ''));
      } else {
        const params = { callback, title, tips, text1, text2, showMode, canTouchMask };
        openTip('prefab/tips/confirmtip', params);
      }
    },
  },
};
