import { Node } from '#engine/node';
import { RichText } from '#engine/text/richtext';

/** A rich text, for code without a prefab. Call `escapeText` for texts that players have written. */
export class PxRichText extends Node {
  readonly #text = this.addComponent(RichText);

  constructor(text = '', fontSize = 0) {
    super();
    if (fontSize) this.fontSize = fontSize;
    this.string = text;
  }

  getRichTextComponent(): RichText {
    return this.#text;
  }

  /** Size of the whole text, with all its lines. */
  get labelSize(): { width: number; height: number } {
    return { width: this.width, height: this.height };
  }

  set string(text: string) {
    this.#text.text = text;
  }
  set maxWidth(width: number) {
    this.#text.maxWidth = width;
  }
  set lineHeight(height: number) {
    this.#text.lineHeight = height;
  }
  set fontSize(size: number) {
    Object.assign(this.#text, { fontSize: size, lineHeight: size });
  }
}
