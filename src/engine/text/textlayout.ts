import { textWidth } from '#engine/art/metrics';

/** Titles have one weight, bold or not. */
export type FontFamily = 'text' | 'title';

export interface Outline {
  color: number;
  width: number;
}

/** A stretch of text in one look. */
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

/** Breaks spans into lines and places them; nothing here needs a screen. */
export function layoutText(spans: readonly Span[], style: TextStyle): TextLayout {
  const room = style.maxWidth || Number.POSITIVE_INFINITY;
  let line: TextLine = { spans: [], width: 0 };
  const lines = [line];
  const next = () => {
    line = { spans: [], width: 0 };
    lines.push(line);
  };
  const put = (span: Span, text: string, width: number) => {
    const last = line.spans.at(-1);
    if (last && last.color === span.color && last.bold === span.bold && last.outline === span.outline) {
      last.text += text;
      last.width += width;
    } else line.spans.push({ ...span, text, x: line.width, width });
    line.width += width;
  };
  const measure = (span: Span, text: string) => textWidth(text, style.family, span.bold, style.size);
  for (const span of spans) {
    for (const piece of style.maxWidth ? pieces(span.text) : span.text.split(/(\n)/)) {
      const width = measure(span, piece);
      if (piece === '\n') next();
      else if (line.width + width <= room + 0.01) {
        if (piece) put(span, piece, width);
      } else if (width <= room) {
        if (line.width) next();
        if (piece.trim()) put(span, piece, width);
      } else {
        // A word longer than a whole line breaks anywhere.
        for (const char of piece) {
          const part = measure(span, char);
          if (line.width && line.width + part > room) next();
          put(span, char, part);
        }
      }
    }
  }
  const width = Math.max(...lines.map((one) => one.width));
  return { lines, width: Math.ceil(width), height: lines.length * style.lineHeight };
}
