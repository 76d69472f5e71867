import type { Button } from '#engine/button';
import { audiomanager } from '#ui/audiomanager';
import { basecomponent } from '#ui/basecomponent';
import { basetip } from '#ui/basetip';

/** The paper of a popup, whose button closes it; `popup` builds it. */
export class tipframe extends basecomponent {
  btn_close!: Button;
  #close: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(this.#press, this);
  }

  /** Takes the place of closing, for one press. */
  setCloseFunction(close: () => void): void {
    this.#close = close;
  }

  #press(): void {
    audiomanager.instance.palyButtonEffect();
    const close = this.#close;
    this.#close = undefined;
    if (close) close();
    else this.node.parent?.getComponent(basetip)?.hide();
  }
}
