import type { Button } from '#engine/button';
import type { EditBox } from '#engine/editbox';

/** The return key of a field presses a button. */
export function returnPresses(field: EditBox, button: Button): void {
  field.node.on('returned', () => {
    if (button.interactable && !button.locked) button.click();
  });
}
