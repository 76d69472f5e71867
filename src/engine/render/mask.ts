import type { Node } from '#engine/node';
import type { Clip } from '#engine/picture/clip';
import { paint, QUAD } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
import { View } from '#engine/render/view';

const solid = paint(0xffffff);

/** Cuts a view to a shape, changes the shape, or ends the cutting. The shape is the view's first child. */
export function cut(view: View, node: Node, clip: Clip | undefined, white: Region): void {
  let mask = view.mask as View | null | undefined;
  if (!clip) {
    view.mask = null;
    if (mask) view.removeChild(mask);
    return;
  }
  if (!mask) {
    mask = new View();
    view.addChildAt(mask, 0);
  }
  view.setMask({ mask, inverse: clip.inverted });
  mask.begin();
  const quads = mask.quads(white);
  const corners = clip.shape;
  if (corners) {
    const [first] = corners;
    for (let i = 1; i + 1 < corners.length; i += 2) {
      const at = quads.count * QUAD;
      quads.rect(0, 0, 0, 0, white, solid, 0);
      [first, corners[i], corners[i + 1], corners[i + 2] ?? first].forEach((corner, k) => {
        quads.data[at + k * 2] = corner.x;
        quads.data[at + k * 2 + 1] = -corner.y;
      });
    }
  } else {
    const left = -node.width * node.anchorX;
    const top = -node.height * (1 - node.anchorY);
    quads.rect(left, top, left + node.width, top + node.height, white, solid, 0);
  }
  mask.finish();
}
