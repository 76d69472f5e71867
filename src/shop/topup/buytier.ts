import { NET_EVT } from '#data/events/eventdef';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { lockButton } from '#ui/nodes/lockbutton';
import { audiomanager } from '#ui/sound/audiomanager';

/** Orders a tier; the channel then asks for the money. */
export function buyTier(button: Button, topupID: number): void {
  if (!playerdata.instance.queryOrderID({ topupID })) return;
  audiomanager.instance.palyButtonEffect();
  lockButton(button, [NET_EVT.TOPUP_QUERY_ORDER_ID]);
}
