import type { SpriteFrame } from '#engine/picture/spriteframe';

/** Draws a decoded picture into a rectangle. */
export type Stamp = (context: CanvasRenderingContext2D, x: number, y: number, width: number, height: number) => void;

/** Height in pixels at which a sheet is full: some browsers freeze for seconds over a very high image. */
const LENGTH = 1500;
/** Characters of SVG at which a sheet is full: a phone reads all of them without a pause. */
const LETTERS = 50_000;
/** Empty pixels between neighbours: without them a stretched picture would show a line of the next one. */
const GAP = 4;

/**
 * Drawn pictures that are requested together, combined into one SVG image. Browsers create a document for each SVG
 * image, which takes a phone longer than drawing what is in it.
 */
class Sheet {
  #drawings = '';
  #width = 0;
  #height = 0;
  readonly image = Promise.resolve().then(() => {
    if (open === this) open = undefined;
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${this.#width}" height="${this.#height}">${this.#drawings}</svg>`;
    return read(svg);
  });

  get isFull(): boolean {
    return this.#height >= LENGTH || this.#drawings.length >= LETTERS;
  }

  /** Returns the picture's y position in the sheet. */
  add(svg: string, width: number, height: number): number {
    const top = this.#height;
    // Makes the ids of gradients unique in the sheet.
    const drawing = svg.replace(/(id="|url\(#)/g, `$1y${top}`);
    this.#drawings += drawing.replace('<svg', `<svg y="${top}"`);
    this.#width = Math.max(this.#width, width);
    this.#height += height + GAP;
    return top;
  }
}

let open: Sheet | undefined;

const read = (svg: string) => load(`data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`);

async function load(url: string): Promise<HTMLImageElement> {
  const image = new Image();
  // Without this, a picture from another server would make the canvas unreadable for WebGL.
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  return image;
}

/** A file gives the frame its size, unless it replaces a drawn picture. */
export async function decode(frame: SpriteFrame): Promise<Stamp> {
  const { source } = frame;
  if ('url' in source) {
    const image = await load(source.url);
    if (!frame.width) {
      frame.width = image.naturalWidth;
      frame.height = image.naturalHeight;
    }
    return (context, ...place) => context.drawImage(image, ...place);
  }
  const { width, height } = frame;
  const svg = await source.whole();
  if (!open || open.isFull) open = new Sheet();
  const sheet = open;
  let top = sheet.add(svg, width, height);
  const image = await sheet.image.catch(() => {
    // One picture of the sheet is broken: each is loaded by itself, so that the others show.
    top = 0;
    return read(svg);
  });
  return (context, ...place) => context.drawImage(image, 0, top, width, height, ...place);
}
