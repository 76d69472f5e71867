import { cosOf, RADIANS, sinOf } from '#engine/angles';
import { Node } from '#engine/node';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import { look } from '#engine/picture/sprite';
import type { Swarm } from '#engine/picture/swarm';
import { POSE_SIZE, Skeleton } from '#engine/skeleton/skeleton';
import type { SkeletonData } from '#engine/skeleton/skeletondata';

/** Poses per second. */
const RATE = 30;
/** Numbers a part takes in a pose: the matrix a, b, c, d, x, y, then alpha and tint. */
const PART_SIZE = 8;

/** The poses of an animation, worked out once for all figures that play it. */
export interface Strip {
  readonly seconds: number;
  /** Colour of the outline while it plays. */
  readonly rim: number | undefined;
  readonly poses: readonly Float32Array[];
}

/** Where and how a figure of a horde stands. */
export interface Stand {
  x: number;
  y: number;
  /** Negative: mirrored. */
  scaleX: number;
  scaleY: number;
  /** Degrees around its feet, for a figure that looks to the right. */
  angle: number;
  tint: number;
  alpha: number;
  look: number;
  /** Colour of the outline; undefined for that of the animation. */
  rim: number | undefined;
}

/** As it was drawn, at the origin. */
export const standing: Stand = {
  ...{ x: 0, y: 0, scaleX: 1, scaleY: 1, angle: 0, tint: 0xffffff, alpha: 1 },
  look: look('none'),
  rim: undefined,
};

/** A skeleton for hordes: its poses are worked out once, so that a figure costs no more than its pictures. */
export class Flipbook {
  readonly #skeleton: Skeleton;
  readonly #stamps: (Stamp | undefined)[];
  readonly #rims: (Stamp | undefined)[];
  readonly #strips = new Map<string, Strip>();
  /** From the feet up, as it was drawn. */
  readonly height: number;

  /** `scale`: the largest scale at which a figure is shown. */
  constructor(data: SkeletonData, sheet: Sheet, scale: number, isRimmed: boolean) {
    this.#skeleton = new Node().addComponent(Skeleton, { data });
    this.height = data.plan.height;
    const stretch = (size: number) => Math.abs(size) * scale;
    // Shadows are drawn elsewhere, beneath all figures.
    this.#stamps = data.parts.map(({ frame, pose, steady }) =>
      steady ? undefined : sheet.picture(frame.path, stretch(pose.scaleX)),
    );
    this.#rims = data.parts.map(({ rim, pose }) =>
      rim && isRimmed ? sheet.picture(rim.path, stretch(pose.scaleX)) : undefined,
    );
  }

  strip(animation: string): Strip {
    let strip = this.#strips.get(animation);
    if (!strip) {
      strip = this.#play(animation);
      this.#strips.set(animation, strip);
    }
    return strip;
  }

  /** Draws the pose at `time`, in seconds; without `loop` the last pose stays. */
  draw(swarm: Swarm, { seconds, poses, rim }: Strip, time: number, loop: boolean, stand: Stand): void {
    const share = loop ? (time / seconds) % 1 : Math.min(time / seconds, 1);
    const pose = poses[Math.min(Math.floor(share * poses.length), poses.length - 1)];
    const line = stand.rim ?? rim;
    if (line !== undefined) put(swarm, this.#rims, pose, stand, line);
    put(swarm, this.#stamps, pose, stand, undefined);
  }

  #play(animation: string): Strip {
    const skeleton = this.#skeleton;
    const entry = skeleton.play(0, animation);
    const seconds = entry?.animation.seconds ?? 1;
    const count = entry ? Math.max(1, Math.round(seconds * RATE)) : 1;
    if (entry) entry.time = 0;
    const poses = Array.from({ length: count }, (_, i) => {
      if (i) skeleton.advance(seconds / count);
      return matrices(skeleton.poses);
    });
    return { seconds, rim: entry?.animation.rim, poses };
  }
}

function matrices(poses: Float32Array): Float32Array {
  const out = new Float32Array((poses.length / POSE_SIZE) * PART_SIZE);
  for (let from = 0, to = 0; from < poses.length; from += POSE_SIZE, to += PART_SIZE) {
    const [x, y, scaleX, scaleY, angle, alpha, tint] = poses.subarray(from, from + POSE_SIZE);
    const cos = cosOf(angle);
    const sin = sinOf(angle);
    out.set([cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y, alpha, tint], to);
  }
  return out;
}

const plain = look('none');

function put(
  swarm: Swarm,
  stamps: readonly (Stamp | undefined)[],
  pose: Float32Array,
  stand: Stand,
  rim: number | undefined,
): void {
  const { x, y, scaleX, scaleY, angle, tint, alpha } = stand;
  const turn = (scaleX < 0 ? -angle : angle) * RADIANS;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  const a = cos * scaleX;
  const b = sin * scaleX;
  const c = -sin * scaleY;
  const d = cos * scaleY;
  const style = rim === undefined ? stand.look : plain;
  for (let i = 0, at = 0; i < stamps.length; i++, at += PART_SIZE) {
    const stamp = stamps[i];
    if (!stamp) continue;
    const pa = pose[at];
    const pb = pose[at + 1];
    const pc = pose[at + 2];
    const pd = pose[at + 3];
    const px = pose[at + 4];
    const py = pose[at + 5];
    swarm.set(
      stamp,
      a * pa + c * pb,
      b * pa + d * pb,
      a * pc + c * pd,
      b * pc + d * pd,
      x + a * px + c * py,
      y + b * px + d * py,
      rim ?? (tint === 0xffffff ? pose[at + 7] : tint),
      alpha * pose[at + 6],
      style,
    );
  }
}
