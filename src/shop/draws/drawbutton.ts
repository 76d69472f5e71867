import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, type Place, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import type { Drawer } from '#shop/draws/drawer';
import { spendOn } from '#ui/growth/spend';
import { pricedButton, type pricetag } from '#ui/icons/pricetag';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Draws once or ten times, and shows what that costs now. */
export class drawbutton extends basecomponent {
  text_btn!: Label;
  price_draw!: pricetag;
  isTen = false;
  /** A text with room for the number of draws. */
  words = 0;
  /** Called when the request was sent. */
  asked = (): void => {};
  #drawer: Drawer | undefined;
  #lock = '';

  override onLoad(): void {
    super.onLoad();
    this.redrawSoon();
  }

  /** `lock`: why nothing can be drawn there yet. */
  setData(drawer: Drawer, lock = ''): void {
    this.#drawer = drawer;
    this.#lock = lock;
    spendOn(this.node.getComponent(Button)!, {
      allowed: () => drawer.allowed?.(this.isTen) ?? true,
      costs: () => drawer.price(this.isTen),
      send: () => {
        const isSent = drawer.drawAgain(this.isTen);
        if (isSent) this.asked();
        return isSent;
      },
    });
    this.redraw();
  }

  override redraw(): void {
    const isLocked = !!this.#lock;
    const cost = isLocked ? undefined : this.#drawer?.price(this.isTen)[0];
    this.price_draw.show(cost);
    this.text_btn.text = this.#lock || (cost ? text(this.words, this.isTen ? 10 : 1) : text(112005));
    this.node.getComponent(Button)!.interactable = !isLocked;
    this.node.getComponent(Sprite)!.grey = isLocked;
  }
}

fieldTypes.draw = drawbutton;

/** Named `draw_...` it fills the field of the same name. The button for ten draws is the golden one. */
export function drawButton(name: string, isTen: boolean, words: number, place: Place & { width?: number }): Node {
  const button = pricedButton(name, '', isTen ? 'gold' : 'jade', 'price_draw', place);
  button.attach(part(drawbutton, { isTen, words }));
  return button;
}
