import { ImageSource, Texture } from 'pixi.js';
import { Change, type Node } from '#engine/node';
import type { Atlas } from '#engine/render/atlas';
import type { Region } from '#engine/render/region';
import type { SpriteFrame } from '#engine/spriteframe';

/** Pictures with a longer side get a texture of their own. */
const SMALL = 640;
/** Landscapes are soft: more pixels would only cost memory. */
const SHARPEST_LARGE = 1.5;

interface Entry {
  region: Region | undefined;
  /** Nodes that show the picture as soon as it is there. */
  waiting: Set<Node> | undefined;
}

/** Decoded pictures, each in the sizes that are shown. */
export class Pictures {
  /** Pixels of the screen for one unit of the design. */
  resolution = 1;
  #entries = new Map<SpriteFrame, Map<number, Entry>>();

  constructor(readonly atlas: Atlas) {}

  /** The picture for a stretch of so much of its own size; nothing while it decodes: `node` hears of it then. */
  get(frame: SpriteFrame, stretch: number, node: Node): Region | undefined {
    const size = stretch > 1.4 ? 2 : stretch <= 0.5 ? 0.5 : 1;
    let sizes = this.#entries.get(frame);
    if (!sizes) {
      sizes = new Map();
      this.#entries.set(frame, sizes);
    }
    let entry = sizes.get(size);
    if (!entry) {
      entry = { region: undefined, waiting: new Set() };
      sizes.set(size, entry);
      this.#decode(frame, size, entry);
    }
    entry.waiting?.add(node);
    return entry.region;
  }

  clear(): void {
    this.#entries.clear();
  }

  async #decode(frame: SpriteFrame, size: number, entry: Entry): Promise<void> {
    const image = new Image();
    const { source } = frame;
    image.src = 'url' in source ? source.url : `data:image/svg+xml;charset=utf-8,${encodeURIComponent(source.svg)}`;
    try {
      await image.decode();
    } catch {
      console.error(`cannot decode picture "${frame.path}"`);
      entry.waiting = undefined;
      return;
    }
    if (!frame.width) {
      frame.width = image.naturalWidth;
      frame.height = image.naturalHeight;
    }
    entry.region = this.#keep(image, frame, size * this.resolution);
    for (const node of entry.waiting ?? []) node.mark(Change.look);
    entry.waiting = undefined;
  }

  #keep(image: HTMLImageElement, frame: SpriteFrame, scale: number): Region {
    const small = Math.max(frame.width, frame.height) * scale <= SMALL;
    const sharp = small ? scale : Math.min(scale, SHARPEST_LARGE);
    const width = Math.max(1, Math.ceil(frame.width * sharp));
    const height = Math.max(1, Math.ceil(frame.height * sharp));
    if (small) return this.atlas.add(width, height, (context, x, y) => context.drawImage(image, x, y, width, height));
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    canvas.getContext('2d')!.drawImage(image, 0, 0, width, height);
    const texture = new Texture({ source: new ImageSource({ resource: canvas, autoGarbageCollect: true }) });
    return { texture, left: 0, top: 0, right: 1, bottom: 1 };
  }
}
