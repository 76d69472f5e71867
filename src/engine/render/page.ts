import { ExtensionType, type GlTexture, Texture, TextureSource } from 'pixi.js';
import type { Region } from '#engine/render/region';

const PAGE_SIZE = 2048;
/** Empty pixels between neighbours; the first of them repeats the picture's edge. */
const GAP = 2;

interface Row {
  y: number;
  height: number;
  end: number;
}

/** A drawing on its way to the graphics chip. */
interface Fresh {
  x: number;
  y: number;
  image: ImageData;
}

export type Draw = (context: CanvasRenderingContext2D, x: number, y: number) => void;

/** A texture that many small pictures and letters share, filled row by row; only new parts are sent. */
export class Page {
  readonly source = new TextureSource({ width: PAGE_SIZE, height: PAGE_SIZE, label: 'page' });
  readonly texture = new Texture({ source: this.source });
  readonly #rows: Row[] = [];
  #used = 0;
  #fresh: Fresh[] = [];

  constructor() {
    this.source.uploadMethodId = 'page';
    pages.set(this.source, this);
  }

  /** Room for a drawing of so many pixels; `draw` gets the corner to draw at. Nothing when the page is full. */
  add(width: number, height: number, draw: Draw): Region | undefined {
    const place = this.#place(width + 2 * GAP, height + 2 * GAP);
    if (!place) return;
    this.#fresh.push({ ...place, image: picture(width, height, draw) });
    return {
      texture: this.texture,
      left: (place.x + GAP) / PAGE_SIZE,
      top: (place.y + GAP) / PAGE_SIZE,
      right: (place.x + GAP + width) / PAGE_SIZE,
      bottom: (place.y + GAP + height) / PAGE_SIZE,
    };
  }

  /** Sends what is new; true when there was something. */
  flush(): boolean {
    if (!this.#fresh.length) return false;
    this.source.update();
    return true;
  }

  upload(glTexture: GlTexture, gl: WebGL2RenderingContext): void {
    const { internalFormat, format, type } = glTexture;
    if (glTexture.width !== PAGE_SIZE) {
      glTexture.width = glTexture.height = PAGE_SIZE;
      gl.texImage2D(gl.TEXTURE_2D, 0, internalFormat, PAGE_SIZE, PAGE_SIZE, 0, format, type, null);
    }
    for (const { x, y, image } of this.#fresh) gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, format, type, image);
    this.#fresh.length = 0;
  }

  #place(width: number, height: number): { x: number; y: number } | undefined {
    if (width > PAGE_SIZE) return;
    let best: Row | undefined;
    for (const row of this.#rows) {
      const fits = row.height >= height && row.height <= height * 1.3 + 4 && row.end + width <= PAGE_SIZE;
      if (fits && (!best || row.height < best.height)) best = row;
    }
    if (!best) {
      if (this.#used + height > PAGE_SIZE) return;
      best = { y: this.#used, height, end: 0 };
      this.#rows.push(best);
      this.#used += height;
    }
    const place = { x: best.end, y: best.y };
    best.end += width;
    return place;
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
