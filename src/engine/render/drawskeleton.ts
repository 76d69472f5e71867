import { RADIANS } from '#engine/angles';
import type { Node } from '#engine/node';
import { look } from '#engine/picture/sprite';
import type { SpriteFrame } from '#engine/picture/spriteframe';
import type { Pictures } from '#engine/render/pictures';
import { paint, QUAD } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
import type { View } from '#engine/render/view';
import { POSE_SIZE, type Skeleton } from '#engine/skeleton/skeleton';

/** Finds the pictures of the parts. The node is marked again when those that are still being decoded are ready. */
export function dressSkeleton(view: View, node: Node, skeleton: Skeleton, pictures: Pictures): void {
  const { parts } = skeleton;
  view.parts = parts.map(({ frame, pose }) => pictures.get(frame, Math.abs(pose.scaleX), node));
  // Most figures never have an outline: its pictures are only made when one is needed.
  const rimmed = skeleton.rim === undefined ? [] : parts;
  view.rims = rimmed.map(({ rim, pose }) => rim && pictures.get(rim, Math.abs(pose.scaleX), node));
}

/** False if it now needs an outline whose pictures `dressSkeleton` hasn't looked for yet. */
export const isDressed = (view: View, { rim }: Skeleton): boolean => rim === undefined || view.rims.length > 0;

/** Parts of skeletons lie in shared textures, so a figure is one piece of a batch and a new pose only moves corners. */
export function drawSkeleton(view: View, skeleton: Skeleton): void {
  const { parts, poses, rim } = skeleton;
  for (let i = 0, at = 0; rim !== undefined && i < parts.length; i++, at += POSE_SIZE) {
    const region = view.rims[i];
    if (region) stamp(view, region, parts[i].rim!, poses, at, rim, look('none'));
  }
  for (let i = 0, at = 0; i < parts.length; i++, at += POSE_SIZE) {
    const region = view.parts[i];
    if (!region) continue;
    const { frame, light, steady } = parts[i];
    const effect = steady ? 'none' : skeleton.effect;
    stamp(view, region, frame, poses, at, effect === 'flash' ? 0xffffff : poses[at + 6], look(effect, light));
  }
}

function stamp(
  view: View,
  region: Region,
  frame: SpriteFrame,
  poses: Float32Array,
  at: number,
  color: number,
  style: number,
): void {
  const alpha = poses[at + 5];
  if (alpha <= 0) return;
  const quads = view.quads(region);
  const start = quads.count++ * QUAD;
  place(quads.data, start, frame.width / 2, frame.height / 2, poses, at, region);
  quads.data[start + 12] = paint(color, alpha);
  quads.data[start + 13] = style;
}

function place(
  data: number[],
  i: number,
  halfWidth: number,
  halfHeight: number,
  poses: Float32Array,
  at: number,
  region: Region,
): void {
  const x = poses[at];
  const y = -poses[at + 1];
  const angle = -poses[at + 4] * RADIANS;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  const ax = halfWidth * poses[at + 2];
  const ay = halfHeight * poses[at + 3];
  const rightX = ax * cos;
  const rightY = ax * sin;
  const downX = -ay * sin;
  const downY = ay * cos;
  data[i] = x - rightX - downX;
  data[i + 1] = y - rightY - downY;
  data[i + 2] = x + rightX - downX;
  data[i + 3] = y + rightY - downY;
  data[i + 4] = x + rightX + downX;
  data[i + 5] = y + rightY + downY;
  data[i + 6] = x - rightX + downX;
  data[i + 7] = y - rightY + downY;
  data[i + 8] = region.left;
  data[i + 9] = region.top;
  data[i + 10] = region.right;
  data[i + 11] = region.bottom;
}
