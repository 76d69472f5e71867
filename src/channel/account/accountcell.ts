import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { configEnum } from '#startup/urlconfig';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A saved account to choose or to delete; the row without a name leads to another account. */
export class accountcell extends basecomponent {
  btn_name!: Button;
  text_name!: Label;
  btn_delete!: Button;

  fill(name: string, pick: () => void, forget: () => void): void {
    this.text_name.text = name || configEnum.getTextByID(100006)!;
    this.btn_delete.active = !!name;
    this.onPress(this.btn_name, pick);
    this.onPress(this.btn_delete, forget);
  }
}
