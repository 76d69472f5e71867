import { type Draw, Page } from '#engine/render/page';
import type { Region } from '#engine/render/region';

/** All pages; another one is opened when the last is full. */
export class Atlas {
  #pages: Page[] = [];

  add(width: number, height: number, draw: Draw): Region {
    for (const page of this.#pages) {
      const region = page.add(width, height, draw);
      if (region) return region;
    }
    const page = new Page();
    this.#pages.push(page);
    return page.add(width, height, draw)!;
  }

  flush(): boolean {
    let fresh = false;
    for (const page of this.#pages) if (page.flush()) fresh = true;
    return fresh;
  }

  /** Begins with empty pages; the old ones go when nothing on the screen needs them any more. */
  clear(): void {
    for (const page of this.#pages) page.source.autoGarbageCollect = true;
    this.#pages = [];
  }
}
