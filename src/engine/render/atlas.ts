import { type Draw, GAP, PAGE_SIZE, Page } from '#engine/render/page';
import type { Region } from '#engine/render/region';

/** Pixels that any phone has room for: about 100 MB. */
const COMMON = 24e6;
/** Pixels that must be added after one `tidy` to make the next one worth it. */
const MORE = 8e6;

/** All pages; another one is opened when the last is full. */
export class Atlas {
  #pages: Page[] = [];
  #most = COMMON;

  get isCrowded(): boolean {
    return this.#pixels > this.#most;
  }

  /** `isAlone`: the drawing gets a page of its own. */
  add(width: number, height: number, draw: Draw, isAlone = Math.max(width, height) > PAGE_SIZE - 2 * GAP): Region {
    if (isAlone) return this.#open(width + 2 * GAP, height + 2 * GAP).add(width, height, draw)!;
    for (const page of this.#pages) {
      const region = page.add(width, height, draw);
      if (region) return region;
    }
    return this.#open().add(width, height, draw)!;
  }

  flush(): void {
    for (const page of this.#pages) page.flush();
  }

  /**
   * Moves the drawings that were used since the last call onto fresh pages; the others are drawn again when they are
   * needed. Returns the old pages.
   */
  tidy(): Page[] {
    const old = this.#pages;
    this.#pages = old.filter((page) => page.isWhole && page.regions[0].isUsed);
    const left = old.filter((page) => !this.#pages.includes(page));
    for (const page of left) {
      for (const region of page.regions) {
        if (!region.isUsed) region.isGone = true;
        else if (!this.#pages.some((fresh) => fresh.take(region, page))) this.#open().take(region, page);
      }
    }
    for (const page of this.#pages) for (const region of page.regions) region.isUsed = false;
    this.#most = Math.max(COMMON, this.#pixels + MORE);
    return left;
  }

  /** Begins with empty pages; the old ones go when nothing on the screen needs them any more. */
  clear(): void {
    for (const page of this.#pages) page.source.autoGarbageCollect = true;
    this.#pages = [];
  }

  /** Frees all textures at once; none of them may be on the screen. */
  free(): void {
    const pages = this.#pages;
    this.clear();
    for (const page of pages) page.source.unload();
  }

  get pages(): readonly Page[] {
    return this.#pages;
  }

  get #pixels(): number {
    return this.#pages.reduce((sum, { width, height }) => sum + width * height, 0);
  }

  #open(width = PAGE_SIZE, height = PAGE_SIZE): Page {
    const page = new Page(width, height);
    this.#pages.push(page);
    return page;
  }
}
