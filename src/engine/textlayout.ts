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
  const lines: TextLine[] = [{ spans: [], width: 0 }];
  const put = (span: Span, text: string, width: number) => {
    const line = lines[lines.length - 1];
    const last = line.spans.at(-1);
    if (last && last.color === span.color && last.bold === span.bold && last.outline === span.outline) {
      last.text += text;
      last.width += width;
    } else line.spans.push({ ...span, text, x: line.width, width });
    line.width += width;
  };
  const measure = (span: Span, text: string) => textWidth(text, style.family, span.bold, style.size);
  for (const span of spans) {
    if (!style.maxWidth) {
      span.text.split('\n').forEach((text, i) => {
        if (i) lines.push({ spans: [], width: 0 });
        if (text) put(span, text, measure(span, text));
      });
      continue;
    }
    for (const piece of pieces(span.text)) {
      if (piece === '\n') {
        lines.push({ spans: [], width: 0 });
        continue;
      }
      const width = measure(span, piece);
      const used = lines[lines.length - 1].width;
      if (used + width <= style.maxWidth + 0.01) put(span, piece, width);
      else if (width <= style.maxWidth) {
        if (used) lines.push({ spans: [], width: 0 });
        if (piece.trim()) put(span, piece, width);
      } else {
        // A word longer than a whole line breaks anywhere.
        for (const char of piece) {
          const part = measure(span, char);
          const line = lines[lines.length - 1].width;
          if (line && line + part > style.maxWidth) lines.push({ spans: [], width: 0 });
          put(span, char, part);
        }
      }
    }
  }
  const width = Math.max(...lines.map((line) => line.width));
  return { lines, width: Math.ceil(width), height: lines.length * style.lineHeight };
}
