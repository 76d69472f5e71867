import { Component } from '#engine/component';
import { Change } from '#engine/node';
import {
  type FontFamily,
  layoutText,
  type Outline,
  type Span,
  shorten,
  type TextLayout,
} from '#engine/text/textlayout';

export type Align = 'left' | 'center' | 'right';

/** `none`: the node takes the text's size. `wrap`: the width is given, the height follows. `shrink`: both are given, the letters get smaller. */
export type Overflow = 'none' | 'wrap' | 'shrink';

/** Smallest scale of texts that have a `widest`. */
const SMALLEST = 0.75;

/** What labels and rich texts share: the node's size is right as soon as a value is set. */
export abstract class TextBase extends Component {
  /** Placed lines, for the renderer. */
  layout: TextLayout = { lines: [], width: 0, height: 0 };
  /** Scale of the letters: below 1 when the text had to shrink. */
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
  #widest = 0;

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
    if (value === this.#fontSize) return;
    this.#fontSize = value;
    this.refresh();
  }
  /** 0 stands for a little more than the font size. */
  get lineHeight(): number {
    return this.#lineHeight || Math.round(this.#fontSize * 1.3);
  }
  set lineHeight(value: number) {
    if (value === this.#lineHeight) return;
    this.#lineHeight = value;
    this.refresh();
  }
  get family(): FontFamily {
    return this.#family;
  }
  set family(value: FontFamily) {
    if (value === this.#family) return;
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
    if (value === this.#bold) return;
    this.#bold = value;
    this.refresh();
  }
  get outline(): Outline | undefined {
    return this.#outline;
  }
  set outline(value: Outline | undefined) {
    const old = this.#outline;
    if (value?.color === old?.color && value?.width === old?.width) return;
    this.#outline = value;
    this.refresh();
  }
  get align(): Align {
    return this.#align;
  }
  set align(value: Align) {
    if (value === this.#align) return;
    this.#align = value;
    this.node?.mark(Change.look);
  }
  get overflow(): Overflow {
    return this.#overflow;
  }
  set overflow(value: Overflow) {
    if (value === this.#overflow) return;
    this.#overflow = value;
    this.refresh();
  }

  get widest(): number {
    return this.#widest;
  }
  /** Largest width of a text with overflow `none`, for names. Longer ones get smaller letters, then end in "…". */
  set widest(value: number) {
    if (value === this.#widest) return;
    this.#widest = value;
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
    const spans = this.spans();
    this.layout = layoutText(spans, style);
    const room = this.#overflow === 'shrink' ? node.width : this.#widest || Infinity;
    if (this.#widest && this.layout.width * SMALLEST > room) {
      this.layout = layoutText(shorten(spans, style, room / SMALLEST), style);
    }
    this.fit = this.layout.width > room ? room / this.layout.width : 1;
    if (this.#overflow !== 'shrink') {
      node.setSize(this.#overflow === 'wrap' ? node.width : this.layout.width * this.fit, this.layout.height);
    }
    node.mark(Change.look);
  }
}
