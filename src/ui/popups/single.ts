import { basetip } from '#ui/popups/basetip';
import { openPath } from '#ui/popups/opentip';

/** A popup of which only one can be open at a time. */
export class Single {
  #tip: basetip | null = null;
  #newest = 0;

  constructor(readonly path: string) {}

  get tip(): basetip | null {
    return this.#tip?.valid ? this.#tip : null;
  }

  open(params?: unknown): void {
    const request = ++this.#newest;
    openPath(this.path, params, (root) => {
      const tip = root.getComponent(basetip);
      if (request === this.#newest) this.#tip = tip;
      else tip?.hide();
    });
  }

  close(): void {
    this.#newest++;
    this.#tip?.hide();
    this.#tip = null;
  }
}
