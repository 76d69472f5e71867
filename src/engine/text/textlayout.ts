import { characters } from '#engine/text/characters';
import { textWidth } from '#engine/text/metrics';

/** Titles have one weight, bold or not. */
export type FontFamily = 'text' | 'title';

/** The letters that a font file has. */
export interface FontLetters {
  family: string;
  weight: string;
  letters: string;
}

export interface Outline {
  color: number;
  width: number;
}

/** A piece of text in one style. */
export interface Span {
  text: string;
  color: number;
  bold: boolean;
  outline: Outline | undefined;
}

export interface PlacedSpan extends Span {
  x: number;
  width: number;
}

export interface TextLine {
  spans: PlacedSpan[];
  width: number;
}

export interface TextLayout {
  lines: TextLine[];
  width: number;
  height: number;
}

export interface TextStyle {
  family: FontFamily;
  size: number;
  lineHeight: number;
  /** Lines break at this width; 0 leaves them whole. */
  maxWidth: number;
}

/** Characters that never begin a line. */
const CLOSING = '，。、；：？！）】》」』”’,.;:?!)]}%';

/** Latin words and numbers stay whole; a Chinese character is a piece of its own, with the punctuation behind it. */
function pieces(text: string): string[] {
  const out: string[] = [];
  for (const match of text.matchAll(/\n|[^\s⺀-鿿＀-￯　-〿]+|[^\S\n]+|./gu)) {
    const piece = match[0];
    const last = out.length - 1;
    if (last >= 0 && CLOSING.includes(piece[0]) && !/\s$/.test(out[last])) out[last] += piece;
    else out.push(piece);
  }
  return out;
}

/** Limit for texts from outside: more lines fit on no screen. */
const MOST_LINES = 500;

/** Collects the lines of a text. */
class Page {
  readonly lines: TextLine[] = [];
  line!: TextLine;
  width = 0;

  constructor() {
    this.next();
  }

  next(): void {
    this.line = { spans: [], width: 0 };
    this.lines.push(this.line);
  }

  put(span: Span, text: string, width: number): void {
    const { line } = this;
    const last = line.spans.at(-1);
    if (last && last.color === span.color && last.bold === span.bold && last.outline === span.outline) {
      last.text += text;
      last.width += width;
    } else {
      const { color, bold, outline } = span;
      line.spans.push({ text, color, bold, outline, x: line.width, width });
    }
    line.width += width;
    if (line.width > this.width) this.width = line.width;
  }
}

/** Breaks spans into lines and places them; nothing here needs a screen. */
export function layoutText(spans: readonly Span[], style: TextStyle): TextLayout {
  const page = new Page();
  for (const span of spans) {
    const { text } = span;
    if (page.lines.length > MOST_LINES) break;
    if (style.maxWidth) wrap(page, span, style);
    else if (!text.includes('\n')) page.put(span, text, measure(span, text, style));
    else {
      for (const [i, line] of text.split('\n', MOST_LINES).entries()) {
        if (i) page.next();
        if (line) page.put(span, line, measure(span, line, style));
      }
    }
  }
  return { lines: page.lines, width: Math.ceil(page.width), height: page.lines.length * style.lineHeight };
}

/** As much of a line as has room, with "…" at its end. */
export function shorten([span]: readonly Span[], style: TextStyle, room: number): Span[] {
  let text = '';
  for (const char of characters(span.text)) {
    if (measure(span, `${text}${char}…`, style) > room) break;
    text += char;
  }
  return [{ ...span, text: `${text}…` }];
}

const measure = (span: Span, text: string, { family, size }: TextStyle) => textWidth(text, family, span.bold, size);

function wrap(page: Page, span: Span, style: TextStyle): void {
  const room = style.maxWidth;
  for (const piece of pieces(span.text)) {
    if (page.lines.length > MOST_LINES) break;
    const width = measure(span, piece, style);
    if (piece === '\n') page.next();
    else if (page.line.width + width <= room + 0.01) page.put(span, piece, width);
    else if (width <= room) {
      if (page.line.width) page.next();
      if (piece.trim()) page.put(span, piece, width);
    } else {
      // A word longer than a whole line breaks anywhere.
      for (const char of characters(piece)) {
        const part = measure(span, char, style);
        if (page.line.width && page.line.width + part > room) page.next();
        page.put(span, char, part);
      }
    }
  }
}
