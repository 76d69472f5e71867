import type { FontFamily } from '#engine/text/textlayout';
import measured from './widths.json';

/** Widths in thousandths of the size, by code point; what isn't measured is as wide as a Chinese character. */
function table(widths: Record<string, number>) {
  const list = new Uint16Array(0x10000).fill(widths['字']);
  for (const [character, width] of Object.entries(widths)) list[character.charCodeAt(0)] = width;
  return list;
}

const titleWidths = table(measured['Tornwake Title 400']);
const regularWidths = table(measured['Tornwake Text 400']);
const boldWidths = table(measured['Tornwake Text 700']);

/** The width of one line of text as the browser draws it, known without a screen. */
export function textWidth(text: string, family: FontFamily, bold: boolean, size: number): number {
  const widths = family === 'title' ? titleWidths : bold ? boldWidths : regularWidths;
  let sum = 0;
  for (let i = 0; i < text.length; i++) {
    const code = text.charCodeAt(i);
    // The second half of a pair adds nothing.
    if (code < 0xdc00 || code > 0xdfff) sum += widths[code];
  }
  return (sum * size) / 1000;
}
