import { cosOf, sinOf } from '#engine/angles';
import { Component } from '#engine/component';
import { Change, type Point } from '#engine/node';
import type { Effect } from '#engine/picture/sprite';
import { report } from '#engine/report';
import {
  type Animation,
  Bone,
  type Bones,
  type Part,
  type Pose,
  type SkeletonData,
} from '#engine/skeleton/skeletondata';

/** An animation on a track. It stays there, at its last pose, until another one takes its place. */
export class TrackEntry {
  /** Seconds played, loops included. */
  time = 0;

  constructor(
    readonly track: number,
    readonly name: string,
    readonly animation: Animation,
    readonly loop: boolean,
  ) {}

  get isRunning(): boolean {
    return this.loop || this.time < this.animation.seconds;
  }
}

export type SkeletonListener = (entry: TrackEntry, event: string) => void;

/** Numbers a part takes in `poses`: x, y, scaleX, scaleY, angle (degrees, counter-clockwise), alpha (0 to 1), tint. */
export const POSE_SIZE = 7;

let scatter = 0;

/**
 * A figure or an effect made of pictures that move by named animations.
 * The renderer reads `parts` (back to front; their frames are placed by the middle) and `poses`; the node is
 * marked with `Change.pose` when only `poses` changed, and with `Change.look` for other parts or another `effect`.
 */
export class Skeleton extends Component {
  parts: readonly Part[] = [];
  poses = new Float32Array(0);
  timeScale = 1;
  paused = false;
  /** One listener of each kind; `complete` comes at the end of every loop. */
  onStart: SkeletonListener | undefined;
  onEnd: SkeletonListener | undefined;
  onComplete: SkeletonListener | undefined;
  onEvent: SkeletonListener | undefined;
  #data: SkeletonData | null = null;
  #bones: Bone[] = [];
  #byName: Bones = {};
  /** The bone of each part. */
  #holders: Bone[] = [];
  #tracks: (TrackEntry | undefined)[] = [];
  #skin = '';
  #color = 0xffffff;
  #rim: number | undefined;
  #effect: Effect = 'none';

  get data(): SkeletonData | null {
    return this.#data;
  }
  set data(data: SkeletonData | null) {
    this.#data = data;
    this.#tracks.length = 0;
    this.#bones = [];
    this.#byName = {};
    for (const [name, plan] of Object.entries(data?.plan.bones ?? {})) {
      const bone = new Bone(name, plan, plan.parent ? this.#byName[plan.parent] : undefined);
      this.#byName[name] = bone;
      this.#bones.push(bone);
    }
    this.parts = data?.parts ?? [];
    this.#holders = this.parts.map((part) => this.#byName[part.bone]);
    this.poses = new Float32Array(this.parts.length * POSE_SIZE);
    this.#paint();
    this.#pose();
    this.#fit();
  }

  get color(): number {
    return this.#color;
  }
  set color(value: number) {
    if (value === this.#color) return;
    this.#color = value;
    this.#paint();
  }

  /** Colour of a line around the figure, if it has one; animations may bring their own. */
  get rim(): number | undefined {
    return this.#tracks[0]?.animation.rim ?? this.#rim;
  }
  set rim(value: number | undefined) {
    if (value === this.#rim) return;
    this.#rim = value;
    this.node?.mark(Change.pose);
  }

  get effect(): Effect {
    return this.#effect;
  }
  set effect(value: Effect) {
    if (value === this.#effect) return;
    this.#effect = value;
    this.node?.mark(Change.look);
  }

  get skin(): string {
    return this.#skin;
  }
  set skin(name: string) {
    if (name === this.#skin) return;
    this.#skin = name;
    this.#pose();
  }

  override onAttach(): void {
    this.#fit();
  }

  has(animation: string): boolean {
    return this.#data?.animation(animation) !== undefined;
  }

  /** Starts an animation at once. An unknown one gives null and leaves the track as it is. */
  play(track: number, name: string, loop = false): TrackEntry | null {
    const animation = this.#data?.animation(name);
    if (!animation) {
      console.warn(`skeleton ${this.#data?.path}: no animation "${name}"`);
      return null;
    }
    const old = this.#tracks[track];
    const entry = new TrackEntry(track, name, animation, loop);
    if (loop && animation.scattered) {
      scatter = (scatter + 0.618) % 1;
      entry.time = scatter * animation.seconds;
    }
    this.#tracks[track] = entry;
    if (animation.color !== old?.animation.color) this.#paint();
    this.#pose();
    if (old) this.#tell(this.onEnd, old);
    this.#tell(this.onStart, entry);
    return entry;
  }

  current(track = 0): TrackEntry | null {
    return this.#tracks[track] ?? null;
  }

  /** Ends all animations and goes back to the setup pose. */
  reset(): void {
    const old = this.#tracks;
    this.#tracks = [];
    this.#paint();
    this.#pose();
    for (const entry of old) if (entry) this.#tell(this.onEnd, entry);
  }

  /** Bones live as long as `data` stays; `place` changes every frame. */
  findBone(name: string): Bone | null {
    return this.#byName[name] ?? null;
  }

  /** A bone's point in design space. */
  boneInWorld(bone: Bone): Point {
    return this.node.toWorld(bone.place.x, bone.place.y);
  }

  override get isEndless(): boolean {
    return this.#tracks.every((entry) => !entry?.isRunning || entry.loop);
  }

  override drift(dt: number): void {
    if (!this.paused) this.advance(dt * this.timeScale);
  }

  advance(seconds: number): void {
    const tracks = this.#tracks;
    if (seconds <= 0 || !tracks.some((entry) => entry?.isRunning)) return;
    for (let i = 0; i < tracks.length; i++) {
      const entry = tracks[i];
      if (entry) this.#advance(entry, seconds);
    }
    if (this.valid) this.#pose();
  }

  #advance(entry: TrackEntry, seconds: number): void {
    const { animation, loop } = entry;
    const length = animation.seconds;
    const from = entry.time;
    if (!entry.isRunning) return;
    const to = loop ? from + seconds : Math.min(length, from + seconds);
    entry.time = to;
    if (!this.onComplete && !this.onEvent) return;
    // Tells of all events and loop ends in this step, in order; a listener may end the animation or the node.
    for (let pass = Math.floor(from / length); pass * length <= to; pass++) {
      const events = animation.events;
      for (let i = 0; events && i < events.length; i++) {
        const at = (pass + events[i][0]) * length;
        if (at < from || at >= to) continue;
        this.#tell(this.onEvent, entry, events[i][1]);
        if (this.#tracks[entry.track] !== entry || !this.valid) return;
      }
      const end = (pass + 1) * length;
      if (end > from && end <= to) this.#tell(this.onComplete, entry);
      if (this.#tracks[entry.track] !== entry || !this.valid) return;
    }
  }

  #tell(listener: SkeletonListener | undefined, entry: TrackEntry, event = ''): void {
    try {
      listener?.(entry, event);
    } catch (error) {
      report(error);
    }
  }

  #pose(): void {
    for (const bone of this.#bones) bone.reset();
    for (const entry of this.#tracks) {
      if (!entry) continue;
      const share = entry.time / entry.animation.seconds;
      entry.animation.move(this.#byName, entry.loop ? share % 1 : share);
    }
    for (const bone of this.#bones) put(bone, bone.parent?.place ?? none, bone.place);
    const { parts, poses } = this;
    for (let i = 0, at = 0; i < parts.length; i++, at += POSE_SIZE) {
      const part = parts[i];
      put(part.pose, this.#holders[i].place, spot);
      poses[at] = spot.x;
      poses[at + 1] = spot.y;
      poses[at + 2] = spot.scaleX;
      poses[at + 3] = spot.scaleY;
      poses[at + 4] = spot.angle;
      poses[at + 5] = part.skin && part.skin !== this.#skin ? 0 : spot.alpha;
    }
    this.node?.mark(Change.pose);
  }

  #paint(): void {
    const color = this.#tracks[0]?.animation.color ?? this.#color;
    this.parts.forEach((part, i) => {
      this.poses[i * POSE_SIZE + 6] = mix(color, part.tint);
    });
    this.node?.mark(Change.pose);
  }

  #fit(): void {
    if (!this.#data) return;
    this.node?.setSize(this.#data.plan.width, this.#data.plan.height);
    this.node?.mark(Change.look);
  }
}

const spot: Pose = { x: 0, y: 0, scaleX: 1, scaleY: 1, angle: 0, alpha: 1 };
const none: Pose = { ...spot };

/** Converts a pose from the space of its parent `above` to that of the skeleton. */
function put(pose: Pose, above: Pose, out: Pose): void {
  let x = pose.x * above.scaleX;
  let y = pose.y * above.scaleY;
  if (above.angle) {
    const cos = cosOf(above.angle);
    const sin = sinOf(above.angle);
    const turned = x * cos - y * sin;
    y = x * sin + y * cos;
    x = turned;
  }
  out.x = above.x + x;
  out.y = above.y + y;
  // A mirrored parent reverses the angle.
  out.angle = above.angle + (above.scaleX * above.scaleY < 0 ? -pose.angle : pose.angle);
  out.scaleX = above.scaleX * pose.scaleX;
  out.scaleY = above.scaleY * pose.scaleY;
  out.alpha = above.alpha * pose.alpha;
}

function mix(a: number, b: number): number {
  if (a === 0xffffff) return b;
  if (b === 0xffffff) return a;
  const part = (shift: number) => Math.round((((a >> shift) & 255) * ((b >> shift) & 255)) / 255) << shift;
  return part(16) | part(8) | part(0);
}
