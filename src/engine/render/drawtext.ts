import type { Node } from '#engine/node';
import type { Glyphs, Letters } from '#engine/render/glyphs';
import { paint } from '#engine/render/quads';
import type { View } from '#engine/render/view';
import { characters } from '#engine/text/characters';
import { textWidth } from '#engine/text/metrics';
import type { TextBase } from '#engine/text/textbase';
import type { PlacedSpan } from '#engine/text/textlayout';

const SHARE = { left: 0, center: 0.5, right: 1 } as const;
/** Height of the middle of the letters above their base line, as a share of their size. */
export const MIDDLE = 0.36;

export function drawText(view: View, node: Node, text: TextBase, glyphs: Glyphs): void {
  const { layout, fit } = text;
  const size = text.fontSize * fit;
  const step = text.lineHeight * fit;
  const left = -node.width * node.anchorX;
  const middle = node.height * (node.anchorY - 0.5);
  const share = SHARE[text.align];
  // Outlines first: otherwise the outline of each letter would cover its neighbour.
  for (const outlined of [true, false]) {
    let base = middle - (layout.lines.length * step) / 2 + step / 2 + size * MIDDLE;
    for (const line of layout.lines) {
      const start = left + (node.width - line.width * fit) * share;
      for (const span of line.spans) {
        const width = outlined ? (span.outline?.width ?? 0) : 0;
        if (outlined && !width) continue;
        const letters = glyphs.letters(text.family, span.bold, text.fontSize, width);
        write(view, span, text, letters, start + span.x * fit, base, outlined ? span.outline!.color : span.color);
      }
      base += step;
    }
  }
}

const WHITE = paint(0xffffff);

/** A shrunk text scales the letters of its full size: otherwise every width would need drawings of its own. */
function write(
  view: View,
  span: PlacedSpan,
  { family, fontSize, fit }: TextBase,
  letters: Letters,
  x: number,
  y: number,
  color: number,
): void {
  const ink = paint(color);
  for (const char of characters(span.text)) {
    const glyph = letters.get(char);
    if (glyph) {
      const left = x + glyph.x * fit;
      const top = y + glyph.y * fit;
      const right = left + glyph.width * fit;
      const bottom = top + glyph.height * fit;
      view.quads(glyph.region).rect(left, top, right, bottom, glyph.region, glyph.isColoured ? WHITE : ink, 0);
    }
    x += textWidth(char, family, span.bold, fontSize * fit);
  }
}
