import type { SpriteFrame } from '#engine/picture/spriteframe';

/** Draws a decoded picture into a rectangle. */
export type Stamp = (context: CanvasRenderingContext2D, x: number, y: number, width: number, height: number) => void;

/** A sheet so many pixels long is full: some browsers freeze for seconds over a very long one. */
const LENGTH = 1500;
/** So are so many letters of drawings: a phone reads them in one go. */
const LETTERS = 50_000;
/** Empty pixels between neighbours: a picture that is stretched would show a line of the next one. */
const GAP = 4;

/**
 * Drawn pictures that are asked for together. The browser makes a document of every SVG image, and that takes a phone
 * longer than what is drawn in it.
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

  /** Answers how far down it lies. */
  add(svg: string, width: number, height: number): number {
    const top = this.#height;
    // Gradients of the same name must not meet.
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
  // Pictures of other servers may be drawn only when they allow it.
  image.crossOrigin = 'anonymous';
  image.src = url;
  await image.decode();
  return image;
}

/** A file tells the frame its size, unless it stands for a drawn picture. */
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
    // One of them is broken: the others show without it.
    top = 0;
    return read(svg);
  });
  return (context, ...place) => context.drawImage(image, 0, top, width, height, ...place);
}
