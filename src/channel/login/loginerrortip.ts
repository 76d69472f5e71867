import { text } from '#data/text';
import { HOUR } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Reply } from '#net/account/loginreplies';
import { getTextByErrorCode } from '#net/link/errorcodedef';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/login/loginerrortip': loginerrortip;
  }
}

/** Text by error code. It names a time, which is so many hours from now if the server sends none. */
const REFUSALS: Readonly<Record<string, { text: number; hours: number }>> = {
  common_game_maintain: { text: 100074, hours: 4 },
  common_game_starting: { text: 100075, hours: 4 },
  common_game_stopped: { text: 100076, hours: 30 },
  common_game_update: { text: 203000, hours: 0 },
};
const UNREACHABLE = 100073;

/** Tells why the login server lets nobody in; only its button closes it. */
export class loginerrortip extends basetip {
  text_msg!: Label;
  btn_confirm!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.node.find('tip_frame/btn_close')!.active = false;
  }

  override receive({ resp, callFunc }: { resp?: Reply; callFunc?: () => void }): void {
    this.text_msg.text = message(resp);
    this.btn_confirm.onClick(() => {
      this.hide();
      callFunc?.();
    }, this);
  }
}

function message({ code = '', time }: Partial<Reply> = {}): string {
  if (!Object.hasOwn(REFUSALS, code)) return getTextByErrorCode(code) || text(UNREACHABLE);
  const { text: id, hours } = REFUSALS[code];
  return text(id, commontool.instance.timestampToDate(time || Math.floor(Date.now() / 1000) + hours * HOUR)).trim();
}
