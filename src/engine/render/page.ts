import { ExtensionType, type GlTexture, Texture, TextureSource } from 'pixi.js';
import { Region } from '#engine/render/region';

export const PAGE_SIZE = 2048;
/** Empty pixels between neighbours; the first of them repeats the picture's edge. */
export const GAP = 2;

interface Place {
  x: number;
  y: number;
}

/** A drawing on its way to the graphics chip. */
interface Fresh extends Place {
  image: ImageData;
}

/** A drawing that comes from another page. */
interface Moved extends Place {
  from: Page;
  fromX: number;
  fromY: number;
  width: number;
  height: number;
}

export type Draw = (context: CanvasRenderingContext2D, x: number, y: number) => void;

/** A texture that many small pictures and letters share; only new parts are sent. */
export class Page {
  readonly source: TextureSource;
  readonly texture: Texture;
  readonly regions: Region[] = [];
  /** Lower edge of the used area, from left to right: from `x` on, the page is free below `y`. */
  readonly #steps: Place[] = [{ x: 0, y: 0 }];
  readonly #fresh: Fresh[] = [];
  readonly #moved: Moved[] = [];
  #drawn: WebGLTexture | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.source = new TextureSource({ width, height, label: 'page' });
    this.texture = new Texture({ source: this.source });
    this.source.uploadMethodId = 'page';
    pages.set(this.source, this);
  }

  /** Whether a single drawing fills the page. */
  get isWhole(): boolean {
    return this.width !== PAGE_SIZE || this.height !== PAGE_SIZE;
  }

  /** Adds a drawing of a size in pixels; `draw` gets the corner to draw at. Undefined when the page is full. */
  add(width: number, height: number, draw: Draw): Region | undefined {
    const place = this.#place(width + 2 * GAP, height + 2 * GAP);
    if (!place) return;
    this.#fresh.push({ ...place, image: picture(width, height, draw) });
    const region = new Region(this.texture);
    this.#keep(region, place, width, height);
    return region;
  }

  /** Takes a drawing over from another page; false when there is no room. */
  take(region: Region, from: Page): boolean {
    const fromX = region.left * from.width - GAP;
    const fromY = region.top * from.height - GAP;
    const width = (region.right - region.left) * from.width;
    const height = (region.bottom - region.top) * from.height;
    const place = this.#place(width + 2 * GAP, height + 2 * GAP);
    if (!place) return false;
    this.#moved.push({ ...place, from, fromX, fromY, width: width + 2 * GAP, height: height + 2 * GAP });
    this.#keep(region, place, width, height);
    return true;
  }

  /** Sends new drawings to the graphics chip. */
  flush(): void {
    if (this.#fresh.length) this.source.update();
  }

  upload(glTexture: GlTexture, gl: WebGL2RenderingContext): void {
    const { internalFormat, format, type } = glTexture;
    const { width, height } = this;
    if (glTexture.width !== width) {
      glTexture.width = width;
      glTexture.height = height;
      gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, width, height, 0, format, type, null);
    }
    this.#drawn = glTexture.texture;
    for (const { x, y, image } of this.#fresh) gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, format, type, image);
    this.#fresh.length = 0;
    if (this.#moved.length) this.#copy(gl);
  }

  #copy(gl: WebGL2RenderingContext): void {
    const reader = gl.createFramebuffer();
    gl.bindFramebuffer(gl.READ_FRAMEBUFFER, reader);
    let read: Page | undefined;
    for (const { from, fromX, fromY, x, y, width, height } of this.#moved) {
      if (from !== read)
        gl.framebufferTexture2D(gl.READ_FRAMEBUFFER, gl.COLOR_ATTACHMENT0, gl.TEXTURE_2D, from.#drawn, 0);
      read = from;
      gl.copyTexSubImage2D(gl.TEXTURE_2D, 0, x, y, fromX, fromY, width, height);
    }
    gl.bindFramebuffer(gl.READ_FRAMEBUFFER, null);
    gl.deleteFramebuffer(reader);
    this.#moved.length = 0;
  }

  #keep(region: Region, { x, y }: Place, width: number, height: number): void {
    region.texture = this.texture;
    region.left = (x + GAP) / this.width;
    region.top = (y + GAP) / this.height;
    region.right = (x + GAP + width) / this.width;
    region.bottom = (y + GAP + height) / this.height;
    this.regions.push(region);
  }

  /** The highest place with room for this size. */
  #place(width: number, height: number): Place | undefined {
    const steps = this.#steps;
    let best = -1;
    let top = this.height - height + 1;
    for (let i = 0; i < steps.length && steps[i].x + width <= this.width; i++) {
      let y = steps[i].y;
      for (let k = i + 1; k < steps.length && steps[k].x < steps[i].x + width; k++) y = Math.max(y, steps[k].y);
      if (y >= top) continue;
      best = i;
      top = y;
    }
    if (best < 0) return;
    const { x } = steps[best];
    let next = best + 1;
    while (next < steps.length && steps[next].x <= x + width) next++;
    // What is left of the last step that it covers.
    const rest = { x: x + width, y: steps[next - 1].y };
    steps.splice(best, next - best, { x, y: top + height }, rest);
    return { x, y: top };
  }
}

const easel = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;

/** The drawing with a gap around it. The gap's inner line repeats the edge, so that a stretched picture does not fade. */
function picture(width: number, height: number, draw: Draw): ImageData {
  const wide = width + 2 * GAP;
  const high = height + 2 * GAP;
  easel.canvas.width = wide;
  easel.canvas.height = high;
  easel.beginPath();
  easel.rect(GAP, GAP, width, height);
  easel.clip();
  draw(easel, GAP, GAP);
  const image = easel.getImageData(0, 0, wide, high);
  const pixels = new Uint32Array(image.data.buffer);
  for (let row = GAP * wide; row < (high - GAP) * wide; row += wide) {
    pixels[row + GAP - 1] = pixels[row + GAP];
    pixels[row + wide - GAP] = pixels[row + wide - GAP - 1];
  }
  pixels.copyWithin((GAP - 1) * wide, GAP * wide, (GAP + 1) * wide);
  pixels.copyWithin((high - GAP) * wide, (high - GAP - 1) * wide, (high - GAP) * wide);
  return image;
}

const pages = new WeakMap<TextureSource, Page>();

export const pageUploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'page' },
  id: 'page',
  upload(source: TextureSource, glTexture: GlTexture, gl: WebGL2RenderingContext): void {
    pages.get(source)?.upload(glTexture, gl);
  },
};
