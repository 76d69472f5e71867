import type { EditBox } from '#engine/text/editbox';
import type { Button } from '#engine/touch/button';
import { PATIENCE } from '#net/channel';
import { lockButton } from '#ui/nodes/lockbutton';

/** The return key of a field presses a button. */
export function returnPresses(field: EditBox, button: Button): void {
  field.node.on('returned', () => {
    if (button.interactable && !button.locked) button.click();
  });
}

/** One login at a time: until it succeeds, is refused or cancelled, or the player is asked about the network. */
export function lockLogin(button: Button): void {
  lockButton(button, ['show_startentergame', 'login_cancelled'], PATIENCE);
}
