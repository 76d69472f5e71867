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
    /** The functions from the features' `tips.ts`. */
    ...(Object.assign({}, ...Object.values(named)) as Tips),
    /** Opens any popup by its path. */
    showTip: openTip,
    flyMsg,
    /** Tells the player why something can't be done, with a warning sound instead of a click. */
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

    /** Shows what the player just got, after the battle if one runs. `onClosed` is called when he closes the popup. */
    showGetRewardTip(drops: readonly Drop[] | null | undefined, onClosed?: () => void): void {
      if (!drops) return;
      eventmanager.getInstance().emit(UI_EVT.UPDATE_RED_POINT);
      showAfterBattle(() => {
        audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin2);
        openTip('prefab/common/getrewardtip', { drops, onClosed });
      });
    },

    /** `callback` gets 1 for the left button and 2 for the right one; `showMode` 2 shows only the right one. */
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
