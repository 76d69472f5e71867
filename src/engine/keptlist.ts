/** A list for things of one frame: emptied, it keeps its room, so that filling it again allocates nothing. */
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
