import type { Button } from '#engine/button';
import type { Label } from '#engine/label';
import { configEnum } from '#startup/urlconfig';
import { audiomanager } from '#ui/audiomanager';
import { basecomponent } from '#ui/basecomponent';

/** A saved account to choose or to forget; without a name it leads to another one. */
export class accountcell extends basecomponent {
  btn_name!: Button;
  text_name!: Label;
  btn_delete!: Button;

  fill(name: string, pick: () => void, forget: () => void): void {
    this.text_name.text = name || configEnum.getTextByID(100006)!;
    this.btn_delete.active = !!name;
    const sound = (act: () => void) => () => {
      audiomanager.instance.palyButtonEffect();
      act();
    };
    this.btn_name.onClick(sound(pick), this);
    this.btn_delete.onClick(sound(forget), this);
  }
}
