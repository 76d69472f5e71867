import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { requests } from '#data/requests';
import { text } from '#data/text';
import { handle } from '#net/link/csdefmanager';
import { getTextByErrorCode, refusalText } from '#net/link/errorcodedef';
import { isRepeatRefused } from '#net/link/insist';
import { socketmanager } from '#net/link/socketmanager';
import { loadresmanager } from '#net/loading/loadresmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A refused request, or login. */
    ERROR_CODE: [code: string];
  }
}

/** Codes after which the account can't stay in the game, with the text that says why. */
const OUT: Readonly<Record<string, number>> = {
  common_account_not_action: 204124,
  common_offline_outtime: 200164,
  common_player_login_other_device: 203016,
};

handle({
  ErrorCode: {
    /** A refused request. */
    onErrorCode(message) {
      // Some servers send a number.
      const code = String(message.code);
      eventmanager.getInstance().emit(NET_EVT.ERROR_CODE, code);
      const isOut = Object.hasOwn(OUT, code);
      // While the game loads, the only request is the one to enter it.
      if (isOut || loadresmanager.instance.isRunning) {
        const reason = isOut ? text(OUT[code]) : getTextByErrorCode(code) || code;
        socketmanager.instance.showBackLoginTip(text(204015), reason);
        return;
      }
      if (isRepeatRefused(requests.refused(), code)) return;
      tipsmanager.instance.flyMsg(refusalText(code));
      console.log(`ErrorCode:${code}`);
      if (code !== 'equip_max_equip') return;
      const openAltar = (button: number) => {
        if (button === 2) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ALTAR);
      };
      tipsmanager.instance.showConfirm(openAltar, text(411163), text(411164));
    },
  },
});
