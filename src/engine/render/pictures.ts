import { Change, type Node } from '#engine/node';
import { type SpriteFrame, spriteFrame } from '#engine/picture/spriteframe';
import type { Atlas } from '#engine/render/atlas';
import { decode, type Stamp } from '#engine/render/decode';
import type { Region } from '#engine/render/region';
import type { View } from '#engine/render/view';

/** Pictures with a longer side get a texture of their own. */
const SMALL = 640;
/** Most pixels per unit of these: landscapes are soft, and more would only cost memory. */
const SHARPEST_LARGE = 1.5;

interface Entry {
  region: Region | undefined;
  /** Nodes to draw again when the picture is decoded; undefined once it is decoded or has failed. */
  waiting: Set<Node> | undefined;
  /** Views that stay hidden until then. */
  held: Set<View>;
}

/** Area that is prepared at once, in square units of the design: a slow phone draws it without a stutter. */
const AT_ONCE = 50_000;

/** Most milliseconds that a view stays hidden to wait for its pictures. */
const PATIENCE = 150;

function hold({ held }: Entry, view: View): void {
  if (held.has(view)) return;
  held.add(view);
  if (!view.awaited++) setTimeout(() => view.awaited > 0 && view.stopWaiting(), PATIENCE);
}

/** Resolves when the page is idle; not every browser tells. */
export const idle = () =>
  new Promise<unknown>((done) => ('requestIdleCallback' in window ? requestIdleCallback(done) : setTimeout(done, 50)));

/** Milliseconds of a frame that go into new pictures; a longer pause would be felt. */
const SHARE = 50;

let begun = 0;
let queue: Promise<unknown> = Promise.resolve();

/** Lets pictures continue one after another. When a frame has used up its `SHARE`, the rest waits for the next one. */
function turn(): Promise<unknown> {
  queue = queue.then(async () => {
    if (performance.now() - begun < SHARE) return;
    await new Promise(requestAnimationFrame);
    begun = performance.now();
  });
  return queue;
}

/** Decoded pictures, each in the sizes that are shown. */
export class Pictures {
  /** Pixels of the screen for one unit of the design; 0 until the screen is known. */
  resolution = 0;
  /** A view that is about to show for the first time. It waits for drawn pictures: no text without its background. */
  newcomer: View | undefined;
  #entries = new Map<SpriteFrame, Map<number, Entry>>();

  constructor(readonly atlas: Atlas) {}

  /** The picture for a scale of `stretch`. Undefined while it is decoded; `node` is marked when it is ready. */
  get(frame: SpriteFrame, stretch: number, node: Node): Region | undefined {
    const entry = this.#entry(frame, stretch > 1.4 ? 2 : stretch <= 0.5 ? 0.5 : 1);
    if (entry.waiting) {
      entry.waiting.add(node);
      // The view doesn't wait for files: a download may take long.
      if (this.newcomer && 'whole' in frame.source) hold(entry, this.newcomer);
    }
    if (entry.region) entry.region.isUsed = true;
    return entry.region;
  }

  /** Decodes pictures before they are needed, a few at a time while the page is idle. */
  async prepare(paths: readonly string[]): Promise<void> {
    const entries = this.#entries;
    let room = 0;
    for (const path of paths) {
      const frame = spriteFrame(path);
      if (!frame) continue;
      if (room <= 0) {
        await idle();
        if (this.#entries !== entries) return;
        room = AT_ONCE;
      }
      room -= frame.width * frame.height;
      this.#entry(frame, 1);
    }
  }

  clear(): void {
    this.#entries = new Map();
  }

  #entry(frame: SpriteFrame, size: number): Entry {
    let sizes = this.#entries.get(frame);
    if (!sizes) {
      sizes = new Map();
      this.#entries.set(frame, sizes);
    }
    let entry = sizes.get(size);
    if (!entry || entry.region?.isGone) {
      entry = { region: undefined, waiting: new Set(), held: new Set() };
      sizes.set(size, entry);
      this.#decode(frame, size, entry);
    }
    return entry;
  }

  async #decode(frame: SpriteFrame, size: number, entry: Entry): Promise<void> {
    const entries = this.#entries;
    try {
      const stamp = await decode(frame);
      await turn();
      // After a change of the screen size nobody needs the picture in the old size.
      if (entries === this.#entries) {
        entry.region = this.#keep(stamp, frame, size * this.resolution);
        for (const node of entry.waiting!) node.mark(Change.look);
      }
    } catch (error) {
      console.error(`cannot decode picture "${frame.path}"`, error);
    }
    entry.waiting = undefined;
    for (const view of entry.held) if (!--view.awaited) view.owner!.mark(Change.shown);
    entry.held.clear();
  }

  #keep(stamp: Stamp, frame: SpriteFrame, scale: number): Region {
    const isLarge = Math.max(frame.width, frame.height) * scale > SMALL;
    const sharp = isLarge ? Math.min(scale, SHARPEST_LARGE) : scale;
    const width = Math.max(1, Math.ceil(frame.width * sharp));
    const height = Math.max(1, Math.ceil(frame.height * sharp));
    return this.atlas.add(width, height, (context, x, y) => stamp(context, x, y, width, height), isLarge);
  }
}
