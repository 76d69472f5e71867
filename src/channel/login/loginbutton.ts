import { NET_EVT } from '#data/events/eventdef';
import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { PATIENCE } from '#net/channel';
import { lockFor } from '#ui/nodes/lockbutton';

/** The return key of a field presses a button. */
export function returnPresses(field: EditBox, button: Button): void {
  field.node.on('returned', () => {
    if (button.interactable && !button.locked) button.click();
  });
}

/** Locks the button until the login has succeeded, failed or was cancelled, at most for `PATIENCE` seconds. */
export function lockLogin(button: Button): void {
  lockFor(button, PATIENCE, 'show_startentergame', 'login_cancelled', NET_EVT.ERROR_CODE);
}
