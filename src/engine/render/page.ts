import { ExtensionType, type GlTexture, Texture, TextureSource } from 'pixi.js';
import type { Region } from '#engine/render/region';

export const PAGE_SIZE = 2048;
/** Empty pixels between neighbours; the first of them repeats the picture's edge. */
const GAP = 2;

interface Row {
  y: number;
  height: number;
  end: number;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A texture that many small pictures and letters share, filled row by row; only new parts go to the graphics chip. */
export class Page {
  readonly source = new TextureSource({ width: PAGE_SIZE, height: PAGE_SIZE, label: 'page' });
  readonly texture = new Texture({ source: this.source });
  readonly #context: CanvasRenderingContext2D;
  readonly #rows: Row[] = [];
  #used = 0;
  #fresh: Box[] = [];

  constructor() {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = PAGE_SIZE;
    this.#context = canvas.getContext('2d', { willReadFrequently: true })!;
    this.source.uploadMethodId = 'page';
    pages.set(this.source, this);
  }

  /** Room for a drawing of so many pixels; `draw` gets the corner to draw at. Nothing when the page is full. */
  add(width: number, height: number, draw: (context: CanvasRenderingContext2D, x: number, y: number) => void) {
    const place = this.#place(width + 2 * GAP, height + 2 * GAP);
    if (!place) return;
    const x = place.x + GAP;
    const y = place.y + GAP;
    const context = this.#context;
    context.save();
    context.beginPath();
    context.rect(x, y, width, height);
    context.clip();
    draw(context, x, y);
    context.restore();
    this.#mend(x, y, width, height);
    this.#fresh.push(place);
    const region: Region = {
      texture: this.texture,
      left: x / PAGE_SIZE,
      top: y / PAGE_SIZE,
      right: (x + width) / PAGE_SIZE,
      bottom: (y + height) / PAGE_SIZE,
    };
    return region;
  }

  /** Sends what is new; true when there was something. */
  flush(): boolean {
    if (!this.#fresh.length) return false;
    this.source.update();
    return true;
  }

  upload(glTexture: GlTexture, gl: WebGL2RenderingContext): void {
    const target = gl.TEXTURE_2D;
    const { internalFormat, format, type } = glTexture;
    if (glTexture.width !== PAGE_SIZE) {
      glTexture.width = glTexture.height = PAGE_SIZE;
      gl.texImage2D(target, 0, internalFormat, PAGE_SIZE, PAGE_SIZE, 0, format, type, null);
      this.#fresh = this.#used ? [{ x: 0, y: 0, width: PAGE_SIZE, height: this.#used }] : [];
    }
    for (const { x, y, width, height } of this.#fresh) {
      gl.texSubImage2D(target, 0, x, y, format, type, this.#context.getImageData(x, y, width, height));
    }
    this.#fresh.length = 0;
  }

  /** Repeats the edges once, so that a stretched picture does not fade there. */
  #mend(x: number, y: number, width: number, height: number): void {
    const context = this.#context;
    const { canvas } = context;
    context.drawImage(canvas, x, y, 1, height, x - 1, y, 1, height);
    context.drawImage(canvas, x + width - 1, y, 1, height, x + width, y, 1, height);
    context.drawImage(canvas, x - 1, y, width + 2, 1, x - 1, y - 1, width + 2, 1);
    context.drawImage(canvas, x - 1, y + height - 1, width + 2, 1, x - 1, y + height, width + 2, 1);
  }

  #place(width: number, height: number): Box | undefined {
    let best: Row | undefined;
    for (const row of this.#rows) {
      const fits = row.height >= height && row.height <= height * 1.3 + 4 && row.end + width <= PAGE_SIZE;
      if (fits && (!best || row.height < best.height)) best = row;
    }
    if (!best) {
      if (this.#used + height > PAGE_SIZE || width > PAGE_SIZE) return;
      best = { y: this.#used, height, end: 0 };
      this.#rows.push(best);
      this.#used += height;
    }
    const box = { x: best.end, y: best.y, width, height };
    best.end += width;
    return box;
  }
}

const pages = new WeakMap<TextureSource, Page>();

export const pageUploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'page' },
  id: 'page',
  upload(source: TextureSource, glTexture: GlTexture, gl: WebGL2RenderingContext): void {
    pages.get(source)?.upload(glTexture, gl);
  },
};
