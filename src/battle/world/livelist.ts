/**
 * A list that may change while a loop walks it from its end: new items are first seen in the next loop, and items that
 * leave are only marked (`valid`) until `sweep`.
 */
export class LiveList<T extends { readonly valid: boolean }> {
  readonly items: T[] = [];

  add(item: T): void {
    this.items.push(item);
  }

  /** To be called between two steps: removes items that have left. */
  sweep(): void {
    const { items } = this;
    let kept = 0;
    for (let i = 0; i < items.length; i++) if (items[i].valid) items[kept++] = items[i];
    items.length = kept;
  }
}
