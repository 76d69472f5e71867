/** Items that are called in every frame, in the order they came. Items added during a step wait for the next one. */
export class StepList<T> {
  readonly #items: (T | null)[] = [];
  #gaps = false;

  add(item: T): void {
    this.#items.push(item);
  }

  remove(item: T): void {
    const index = this.#items.indexOf(item);
    if (index < 0) return;
    this.#items[index] = null;
    this.#gaps = true;
  }

  step(act: (item: T) => void): void {
    if (this.#gaps) this.#close();
    const count = this.#items.length;
    for (let i = 0; i < count; i++) {
      const item = this.#items[i];
      if (item) act(item);
    }
  }

  filter(test: (item: T) => boolean): T[] {
    return this.#items.filter((item): item is T => item !== null && test(item));
  }

  #close(): void {
    let kept = 0;
    for (const item of this.#items) if (item) this.#items[kept++] = item;
    this.#items.length = kept;
    this.#gaps = false;
  }
}
