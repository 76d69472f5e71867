import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { ScrollView } from '#engine/touch/scrollview';
import { basecomponent } from '#ui/nodes/basecomponent';
import type { basetip } from '#ui/popups/basetip';

/** The paper of a popup, with title and close button; `popup` builds it. */
export class tipframe extends basecomponent {
  text_title!: Label;
  btn_close!: Button;
  readonly tip: basetip | null = null;
  #close: (() => void) | undefined;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.#press);
  }

  /** Sets what the next press on the close button does instead of closing the popup. */
  setCloseFunction(close: () => void): void {
    this.#close = close;
  }

  /** Changes the height of a part of the popup. The paper grows or shrinks with it, and the other parts move. */
  fit(part: Node, height: number): void {
    const by = (height - part.height) / 2;
    const { children } = this.node.parent!;
    part.height = height;
    this.node.height += 2 * by;
    for (const own of this.node.children) own.y += by;
    for (const other of children.slice(children.indexOf(this.node) + 1)) {
      if (other.y !== part.y) other.y += other.y > part.y ? by : -by;
    }
  }

  /** Makes a list as high as its content, but not higher than `highest`: then it scrolls. */
  fitList(list: ScrollView, highest: number): void {
    this.fit(list.node, Math.min(highest, Math.max(list.node.height, list.content.height)));
  }

  #press(): void {
    const close = this.#close;
    this.#close = undefined;
    if (close) close();
    else this.tip?.hide();
  }
}
