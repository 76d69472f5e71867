import { characters, isEmoji } from '#engine/text/characters';
import type { FontFamily } from '#engine/text/textlayout';
import measured from './widths.json';

const ACCENTED = [
  [0xc0, 0x24f],
  [0x1e00, 0x1eff],
];
/** As wide as a Chinese character, unless measured. */
const WIDE = '·×÷±';
/** Characters without a width: accents alone, joiners, variants of emoji. */
const UNSEEN = [
  [0x300, 0x36f],
  [0x200b, 0x200f],
  [0xfe00, 0xfe0f],
];

/**
 * Widths in thousandths of the font size, by code point. A character that wasn't measured counts as wide as a Chinese
 * one, or as a Latin letter if it is in the range of alphabets; players type those.
 */
function table(widths: Record<string, number>) {
  const list = new Uint16Array(0x10000).fill(widths['字']);
  list.fill(widths['n'], 0xa0, 0x2000);
  // Accents change no width.
  for (const [first, last] of ACCENTED) {
    for (let code = first; code <= last; code++) {
      const letter = String.fromCharCode(code).normalize('NFD')[0];
      list[code] = widths[letter] ?? widths['n'];
    }
  }
  for (const sign of WIDE) list[sign.charCodeAt(0)] = widths['字'];
  for (const [first, last] of UNSEEN) list.fill(0, first, last + 1);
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
    if ((code >= 0xd83c && code <= 0xd83e) || code === 0x20e3) return withEmoji(text, widths, size);
    // The second half of a surrogate pair adds nothing.
    if (code < 0xdc00 || code > 0xdfff) sum += widths[code];
  }
  return (sum * size) / 1000;
}

/** An emoji is as wide as a Chinese character, however many characters it is made of. */
function withEmoji(text: string, widths: Uint16Array, size: number): number {
  let sum = 0;
  for (const char of characters(text)) sum += widths[isEmoji(char) ? EMOJI : char.charCodeAt(0)];
  return (sum * size) / 1000;
}

const EMOJI = '字'.charCodeAt(0);
