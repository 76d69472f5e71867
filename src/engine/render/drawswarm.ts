import type { Node } from '#engine/node';
import type { Sheet, Stamp } from '#engine/picture/sheet';
import { PUT_SIZE, type Swarm } from '#engine/picture/swarm';
import { Atlas } from '#engine/render/atlas';
import { Glyphs } from '#engine/render/glyphs';
import { Pictures } from '#engine/render/pictures';
import { paint, QUAD } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
import type { View } from '#engine/render/view';

declare module '#engine/picture/sheet' {
  interface Stamp {
    /** Where it lies, and its edges about its middle, y down; the drawing floor's side of it. */
    region?: Region;
    box?: readonly [left: number, top: number, right: number, bottom: number];
  }
}

/** Height of a letter's middle above its base line, as a share of its size. */
const MIDDLE = 0.36;

/** The pictures of one sheet, on pages of their own: so a swarm is one piece of a batch. */
export class SheetPictures {
  readonly #atlas = new Atlas();
  readonly #pictures = new Pictures(this.#atlas);
  readonly #glyphs = new Glyphs(this.#atlas);
  #known = 0;

  constructor(
    readonly sheet: Sheet,
    resolution: number,
  ) {
    this.#pictures.resolution = this.#glyphs.resolution = resolution;
    for (const stamp of sheet.stamps) stamp.region = undefined;
    sheet.isReady = false;
    sheet.free = () => this.#atlas.clear();
  }

  /** Finds those that have joined; `node` hears of the ones that still decode. */
  dress(node: Node): void {
    const { sheet } = this;
    if (this.#known === sheet.stamps.length && sheet.isReady) return;
    this.#known = sheet.stamps.length;
    sheet.isReady = true;
    for (const stamp of sheet.stamps) if (!stamp.region) this.#find(stamp, node);
    this.#atlas.flush();
  }

  #find(stamp: Stamp, node: Node): void {
    const { source, stretch } = stamp;
    if ('char' in source) {
      const { char, fontSize, outline } = source;
      const glyph = this.#glyphs.letters('text', true, fontSize, outline).get(char);
      if (!glyph) return;
      const { region, x, y, width, height } = glyph;
      const top = y + fontSize * MIDDLE;
      stamp.region = region;
      stamp.box = [x, top, x + width, top + height];
      return;
    }
    stamp.region = this.#pictures.get(source, stretch, node);
    if (!stamp.region) this.sheet.isReady = false;
    const { width, height } = source;
    stamp.box = [-width / 2, -height / 2, width / 2, height / 2];
  }
}

export function drawSwarm(view: View, { stamps, data, count }: Swarm): void {
  for (let k = 0, at = 0; k < count; k++, at += PUT_SIZE) {
    const { region, box } = stamps[k];
    if (!region) continue;
    const quads = view.quads(region);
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
