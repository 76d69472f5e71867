import { Component } from '#engine/component';
import { Change } from '#engine/node';
import { type FontFamily, layoutText, type Outline, type Span, type TextLayout } from '#engine/text/textlayout';

export type Align = 'left' | 'center' | 'right';

/** `none`: the node takes the text's size. `wrap`: the width is given, the height follows. `shrink`: both are given, the letters get smaller. */
export type Overflow = 'none' | 'wrap' | 'shrink';

/** What labels and rich texts share: the node's size is right as soon as a value is set. */
export abstract class TextBase extends Component {
  /** Placed lines for the drawing floor. */
  layout: TextLayout = { lines: [], width: 0, height: 0 };
  /** Below 1 when the text had to shrink. */
  fit = 1;
  #text = '';
  #fontSize = 24;
  #lineHeight = 0;
  #family: FontFamily = 'text';
  #color = 0xffffff;
  #bold = false;
  #outline: Outline | undefined;
  #align: Align = 'center';
  #overflow: Overflow = 'none';

  protected abstract spans(): Span[];

  get text(): string {
    return this.#text;
  }
  set text(value: string | number) {
    const text = String(value ?? '');
    if (text === this.#text) return;
    this.#text = text;
    this.refresh();
  }
  get fontSize(): number {
    return this.#fontSize;
  }
  set fontSize(value: number) {
    this.#fontSize = value;
    this.refresh();
  }
  /** 0 stands for a little more than the font size. */
  get lineHeight(): number {
    return this.#lineHeight || Math.round(this.#fontSize * 1.3);
  }
  set lineHeight(value: number) {
    this.#lineHeight = value;
    this.refresh();
  }
  get family(): FontFamily {
    return this.#family;
  }
  set family(value: FontFamily) {
    this.#family = value;
    this.refresh();
  }
  get color(): number {
    return this.#color;
  }
  set color(value: number) {
    if (value === this.#color) return;
    this.#color = value;
    this.refresh();
  }
  get bold(): boolean {
    return this.#bold;
  }
  set bold(value: boolean) {
    this.#bold = value;
    this.refresh();
  }
  get outline(): Outline | undefined {
    return this.#outline;
  }
  set outline(value: Outline | undefined) {
    this.#outline = value;
    this.refresh();
  }
  get align(): Align {
    return this.#align;
  }
  set align(value: Align) {
    this.#align = value;
    this.node?.mark(Change.look);
  }
  get overflow(): Overflow {
    return this.#overflow;
  }
  set overflow(value: Overflow) {
    this.#overflow = value;
    this.refresh();
  }

  override onAttach(): void {
    this.refresh();
  }

  refresh(): void {
    const node = this.node;
    if (!node) return;
    const maxWidth = this.#overflow === 'wrap' ? node.width : 0;
    const style = { family: this.#family, size: this.#fontSize, lineHeight: this.lineHeight, maxWidth };
    this.layout = layoutText(this.spans(), style);
    if (this.#overflow === 'none') node.setSize(this.layout.width, this.layout.height);
    else if (this.#overflow === 'wrap') node.setSize(node.width, this.layout.height);
    const tooWide = this.#overflow === 'shrink' && this.layout.width > node.width;
    this.fit = tooWide ? node.width / this.layout.width : 1;
    node.mark(Change.look);
  }
}
