import { Button } from '#engine/touch/button';
import { PxSprite } from '#ui/nodes/pxsprite';

/** A button with a picture, for code without a prefab: `made.getButtonComponent().onClick(...)`. */
export class PxButton extends PxSprite {
  readonly #button = this.addComponent(Button);

  getButtonComponent(): Button {
    return this.#button;
  }

  setButtonZoomScale(scale: number): void {
    this.#button.zoom = scale;
  }
}
