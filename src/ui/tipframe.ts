import type { Button } from '#engine/button';
import type { Label } from '#engine/label';
import { audiomanager } from '#ui/audiomanager';
import { basecomponent } from '#ui/basecomponent';
import type { basetip } from '#ui/basetip';

/** The paper of a popup, with its title and the button that closes it; `popup` builds it. */
export class tipframe extends basecomponent {
  text_title!: Label;
  btn_close!: Button;
  readonly tip: basetip | null = null;
  #close: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(this.#press, this);
  }

  /** Takes the place of closing, for one press. */
  setCloseFunction(close: () => void): void {
    this.#close = close;
  }

  /** Fits the paper to its content, around its middle. */
  grow(by: number): void {
    this.node.height += by;
    for (const part of this.node.children) part.y += by / 2;
  }

  #press(): void {
    audiomanager.instance.palyButtonEffect();
    const close = this.#close;
    this.#close = undefined;
    if (close) close();
    else this.tip?.hide();
  }
}
