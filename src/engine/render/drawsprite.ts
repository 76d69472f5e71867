import type { Node } from '#engine/node';
import { look, type Sprite } from '#engine/picture/sprite';
import type { Pictures } from '#engine/render/pictures';
import { paint } from '#engine/render/quads';
import type { View } from '#engine/render/view';

export function drawSprite(view: View, node: Node, sprite: Sprite, pictures: Pictures): void {
  const { frame } = sprite;
  if (!frame) {
    view.picture = undefined;
    return;
  }
  const sliced = sprite.sliced && frame.slice !== undefined;
  const stretch = sliced || !frame.width ? 1 : Math.max(node.width / frame.width, node.height / frame.height);
  const region = pictures.get(frame, stretch, node);
  if (region) {
    if (view.picture?.region !== region) view.picture = { frame, region };
    // The size of a file is known only now.
    sprite.fit();
  }
  if (!view.picture || view.picture.region.isGone || !node.width || !node.height) return;
  const shown = view.picture;
  const color = paint(sprite.effect === 'flash' ? 0xffffff : sprite.color);
  const style = look(sprite.effect);
  const left = -node.width * node.anchorX;
  const top = -node.height * (1 - node.anchorY);
  const quads = view.quads(shown.region);
  if (!sprite.sliced || !shown.frame.slice) {
    quads.rect(left, top, left + node.width, top + node.height, shown.region, color, style);
    return;
  }
  const { region: whole, frame: kept } = shown;
  const [wide, high] = [whole.right - whole.left, whole.bottom - whole.top];
  const [a, b, c, d] = kept.slice!;
  const xs = cuts(left, node.width, a, c);
  const ys = cuts(top, node.height, b, d);
  const us = [whole.left, whole.left + (a / kept.width) * wide, whole.right - (c / kept.width) * wide, whole.right];
  const vs = [whole.top, whole.top + (b / kept.height) * high, whole.bottom - (d / kept.height) * high, whole.bottom];
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      if (xs[column + 1] <= xs[column] || ys[row + 1] <= ys[row]) continue;
      piece.left = us[column];
      piece.top = vs[row];
      piece.right = us[column + 1];
      piece.bottom = vs[row + 1];
      quads.rect(xs[column], ys[row], xs[column + 1], ys[row + 1], piece, color, style);
    }
  }
}

/** Texture edges of one part of a sliced picture; reused, to allocate nothing. */
const piece = { left: 0, top: 0, right: 0, bottom: 0 };

/** Where the edges end; they shrink when there is less room than both need. */
function cuts(start: number, length: number, low: number, high: number): [number, number, number, number] {
  const share = Math.min(1, length / (low + high || 1));
  return [start, start + low * share, start + length - high * share, start + length];
}
