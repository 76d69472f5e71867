/** The width of a text on one line, without a screen. */
export function textWidth(text: string, _family: string, _weight: number, size: number): number {
  let width = 0;
  for (const char of text) width += char.charCodeAt(0) < 0x2e80 ? 0.55 : 1;
  return width * size;
}
