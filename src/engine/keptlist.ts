/** A list that is filled and cleared in every frame. It keeps its memory, so that refilling it allocates nothing. */
export class KeptList<T> {
  readonly items: T[] = [];
  count = 0;

  add(item: T): void {
    this.items[this.count++] = item;
  }

  clear(): void {
    this.items.fill(undefined as T, 0, this.count);
    this.count = 0;
  }
}
