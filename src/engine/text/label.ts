import { TextBase } from '#engine/text/textbase';
import type { Span } from '#engine/text/textlayout';

export class Label extends TextBase {
  protected spans(): Span[] {
    return [{ text: this.text, color: this.color, bold: this.bold, outline: this.outline }];
  }
}
