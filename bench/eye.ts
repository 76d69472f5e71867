import type { Page } from 'playwright-core';

/** px of the page for each pixel of the eye's picture. */
const GRAIN = 4;

/** Runs in the watching page: the blue of each pixel of a picture. */
async function decode(jpeg: string): Promise<number[]> {
  const image = new Image();
  image.src = `data:image/jpeg;base64,${jpeg}`;
  await image.decode();
  const pen = new OffscreenCanvas(image.width, image.height).getContext('2d', { willReadFrequently: true })!;
  pen.drawImage(image, 0, 0);
  const { data } = pen.getImageData(0, 0, image.width, image.height);
  return [...data.filter((_, i) => i % 4 === 2)];
}

/** Watches a page by screenshots, which another page decodes: reading the page's own canvas would slow it down. */
export class Eye {
  /** What the page shows, and since when, in seconds. */
  picture: readonly number[] = [];
  time = 0;
  #seen = () => {};

  private constructor(readonly wide: number) {}

  static async on(page: Page): Promise<Eye> {
    const { width, height } = page.viewportSize()!;
    const eye = new Eye(width / GRAIN);
    const chrome = await page.context().newCDPSession(page);
    const watcher = await page.context().browser()!.newPage();
    page.once('close', () => watcher.close());
    chrome.on('Page.screencastFrame', async ({ data, sessionId, metadata }) => {
      try {
        eye.picture = await watcher.evaluate(decode, data);
        eye.time = metadata.timestamp!;
        eye.#seen();
        await chrome.send('Page.screencastFrameAck', { sessionId });
      } catch (error) {
        // The page was closed while its last picture was decoded.
        if (!page.isClosed()) throw error;
      }
    });
    const size = { maxWidth: width / GRAIN, maxHeight: height / GRAIN };
    await chrome.send('Page.startScreencast', { format: 'jpeg', quality: 90, ...size });
    return eye;
  }

  /** Waits for the next picture, `patience` seconds at most. */
  next(patience: number): Promise<void> {
    return new Promise((done) => {
      this.#seen = done;
      setTimeout(done, 1000 * patience);
    });
  }

  /** A page that has drawn nothing yet is white. */
  get isBlank(): boolean {
    return this.picture.every((value) => value > 250);
  }

  /** Whether at least a tenth of the square of 32 px that begins here is light. */
  isLight([x, y]: readonly [number, number]): boolean {
    const [left, top, side] = [x / GRAIN, y / GRAIN, 32 / GRAIN].map(Math.round);
    let light = 0;
    for (let row = top; row < top + side; row++)
      for (let i = left; i < left + side; i++) if (this.picture[row * this.wide + i] > 190) light++;
    return light > (side * side) / 10;
  }
}
