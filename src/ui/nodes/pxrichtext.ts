import { Node } from '#engine/node';
import { RichText } from '#engine/text/richtext';

/** A text with colours made by code. Texts from outside go through `escapeText` first. */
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

  /** The text's own size, with all its lines. */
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
