import { Change, type Node } from '#engine/node';
import type { Letter, Sheet, Stamp } from '#engine/picture/sheet';
import type { SpriteFrame } from '#engine/picture/spriteframe';
import { PUT_SIZE, type Swarm } from '#engine/picture/swarm';
import { Atlas } from '#engine/render/atlas';
import { decode } from '#engine/render/decode';
import { MIDDLE } from '#engine/render/drawtext';
import { Glyphs } from '#engine/render/glyphs';
import { paint, QUAD } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
import type { View } from '#engine/render/view';

declare module '#engine/picture/sheet' {
  interface Stamp {
    /** Set by the renderer: the place on the texture, and the edges relative to the middle, y down. */
    region?: Region;
    box?: readonly [left: number, top: number, right: number, bottom: number];
  }
}

/** Pictures are drawn at this multiple of their size at most; those shown larger are soft anyway. */
const LARGEST = 1.5;

/** The pictures of one sheet, on pages of their own and no larger than they are shown: as a rule one page has room for all. */
export class SheetPictures {
  readonly #atlas = new Atlas();
  readonly #glyphs = new Glyphs(this.#atlas);
  /** Number of stamps that were requested, and how many of them are still being decoded. */
  #asked = 0;
  #awaited = 0;
  #isOver = false;
  readonly #nodes = new Set<Node>();

  constructor(
    readonly sheet: Sheet,
    readonly resolution: number,
  ) {
    this.#glyphs.resolution = resolution;
    // Frees the pictures that were drawn for another screen size.
    sheet.free();
    sheet.free = () => {
      this.#isOver = true;
      this.#atlas.free();
    };
  }

  /** Draws the stamps that were added since the last call; `node` is marked whenever one is ready. */
  dress(node: Node): void {
    this.#nodes.add(node);
    const { stamps } = this.sheet;
    while (this.#asked < stamps.length) {
      const stamp = stamps[this.#asked++];
      stamp.region = undefined;
      if ('char' in stamp.source) this.#write(stamp, stamp.source);
      else void this.#draw(stamp, stamp.source);
    }
    this.sheet.isReady = !this.#awaited;
    this.#atlas.flush();
  }

  #write(stamp: Stamp, { char, fontSize, outline }: Letter): void {
    const glyph = this.#glyphs.letters('text', true, fontSize, outline).get(char);
    if (!glyph) return;
    const { region, x, y, width, height } = glyph;
    const top = y + fontSize * MIDDLE;
    stamp.region = region;
    stamp.box = [x, top, x + width, top + height];
  }

  async #draw(stamp: Stamp, frame: SpriteFrame): Promise<void> {
    this.#awaited++;
    try {
      const draw = await decode(frame);
      if (this.#isOver) return;
      const { width, height } = frame;
      const scale = Math.min(Math.min(stamp.stretch, LARGEST) * this.resolution, this.sheet.finest);
      const wide = Math.max(1, Math.ceil(width * scale));
      const high = Math.max(1, Math.ceil(height * scale));
      stamp.region = this.#atlas.add(wide, high, (context, x, y) => draw(context, x, y, wide, high));
      stamp.box = [-width / 2, -height / 2, width / 2, height / 2];
    } catch (error) {
      console.error(`cannot decode picture "${frame.path}"`, error);
    }
    this.#awaited--;
    for (const node of this.#nodes) node.mark(Change.look);
  }
}

/** Draws page by page: pictures of a second page are always above the others, whichever was put first. */
export function drawSwarm(view: View, { stamps, data, count }: Swarm): void {
  for (let k = 0, at = 0; k < count; k++, at += PUT_SIZE) {
    const { region, box } = stamps[k];
    if (!region) continue;
    const quads = view.pile(region);
    const out = quads.data;
    let i = quads.count++ * QUAD;
    const a = data[at];
    const b = data[at + 1];
    const c = data[at + 2];
    const d = data[at + 3];
    const x = data[at + 4];
    const y = -data[at + 5];
    const left = box![0];
    const top = box![1];
    const right = box![2];
    const bottom = box![3];
    out[i++] = x + a * left - c * top;
    out[i++] = y - b * left + d * top;
    out[i++] = x + a * right - c * top;
    out[i++] = y - b * right + d * top;
    out[i++] = x + a * right - c * bottom;
    out[i++] = y - b * right + d * bottom;
    out[i++] = x + a * left - c * bottom;
    out[i++] = y - b * left + d * bottom;
    out[i++] = region.left;
    out[i++] = region.top;
    out[i++] = region.right;
    out[i++] = region.bottom;
    out[i++] = paint(data[at + 6], data[at + 7]);
    out[i] = data[at + 8];
  }
}
