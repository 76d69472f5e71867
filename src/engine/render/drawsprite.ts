import type { Node } from '#engine/node';
import { look, type Sprite } from '#engine/picture/sprite';
import type { SpriteFrame } from '#engine/picture/spriteframe';
import type { Pictures } from '#engine/render/pictures';
import { paint } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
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
    // A file tells its size only now.
    sprite.fit();
  }
  if (!view.picture || !node.width || !node.height) return;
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
  const xs = cuts(left, node.width, shown.frame.slice[0], shown.frame.slice[2]);
  const ys = cuts(top, node.height, shown.frame.slice[1], shown.frame.slice[3]);
  const part = pieces(shown.region, shown.frame);
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      if (xs[column + 1] <= xs[column] || ys[row + 1] <= ys[row]) continue;
      quads.rect(xs[column], ys[row], xs[column + 1], ys[row + 1], part[row * 3 + column], color, style);
    }
  }
}

/** Where the edges end; they shrink when there is less room than both need. */
function cuts(start: number, length: number, low: number, high: number): [number, number, number, number] {
  const share = Math.min(1, length / (low + high || 1));
  return [start, start + low * share, start + length - high * share, start + length];
}

const sliced = new WeakMap<Region, Region[]>();

/** The nine parts of a picture, row by row. */
function pieces(region: Region, frame: SpriteFrame): Region[] {
  let parts = sliced.get(region);
  if (!parts) {
    const [left, top, right, bottom] = frame.slice!;
    const wide = (region.right - region.left) / frame.width;
    const high = (region.bottom - region.top) / frame.height;
    const xs = [region.left, region.left + left * wide, region.right - right * wide, region.right];
    const ys = [region.top, region.top + top * high, region.bottom - bottom * high, region.bottom];
    parts = Array.from({ length: 9 }, (_, i) => {
      const column = i % 3;
      const row = (i - column) / 3;
      return {
        texture: region.texture,
        left: xs[column],
        top: ys[row],
        right: xs[column + 1],
        bottom: ys[row + 1],
      };
    });
    sliced.set(region, parts);
  }
  return parts;
}
