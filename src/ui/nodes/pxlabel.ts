import { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import type { FontFamily } from '#engine/text/textlayout';

/** A text, for code without a prefab; the node has the text's size at once. */
export class PxLabel extends Node {
  readonly #label = this.addComponent(Label);

  constructor(text: string | number = '', fontSize = 0, color = 0xffffff, family: FontFamily = 'text') {
    super();
    Object.assign(this.#label, { text, color, family });
    if (fontSize) Object.assign(this.#label, { fontSize, lineHeight: fontSize + 2 });
  }

  getLabelComponent(): Label {
    return this.#label;
  }

  /** A width of 0 removes the outline. */
  setOutLine(color: number, width: number): void {
    this.#label.outline = width > 0 ? { color, width } : undefined;
  }

  set string(text: string | number) {
    this.#label.text = String(text);
  }

  set fontSize(size: number) {
    Object.assign(this.#label, { fontSize: size, lineHeight: size });
  }
}
