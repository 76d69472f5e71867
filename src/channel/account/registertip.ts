import { FIELDS, formError } from '#channel/account/registerform';
import { seek } from '#engine/prefab';
import { EditBox } from '#engine/text/editbox';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { Toggle } from '#engine/touch/toggle';
import { basetip } from '#ui/popups/basetip';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/registertip': registertip;
  }
}

type Receiver = (form: Record<string, string>) => void;

/** The registration form; passes the values to its caller. */
export class registertip extends basetip {
  btn_ok!: Button;
  text_err!: Label;
  #callBack: Receiver = () => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_ok.onClick(this.btnConfirmClick, this);
  }

  override receive(callback: Receiver): void {
    this.#callBack = callback;
  }

  btnConfirmClick(): void {
    const form = Object.fromEntries(FIELDS.map(({ key, options }) => [key, this.#value(key, options)]));
    this.text_err.text = formError(form);
    if (this.text_err.text) {
      audiomanager.instance.playEffect(AudioConfig.UI_Warning);
      return;
    }
    audiomanager.instance.palyButtonEffect();
    this.#callBack(form);
    this.hide();
  }

  #value(key: string, options: readonly number[] | undefined): string {
    const ticked = (id: number) => seek(this.node, `check_${id}`)!.getComponent(Toggle)!.checked;
    return options ? options.filter(ticked).join(',') : seek(this.node, `edit_${key}`)!.getComponent(EditBox)!.text;
  }
}
