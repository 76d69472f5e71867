/**
 * Things of the battle that come and go while the list is walked, always from its end: who joins waits for the next
 * walk, who leaves is only marked (`valid`) until `sweep`.
 */
export class LiveList<T extends { readonly valid: boolean }> {
  readonly items: T[] = [];

  add(item: T): void {
    this.items.push(item);
  }

  /** Between two steps: takes out who has left. */
  sweep(): void {
    const { items } = this;
    let kept = 0;
    for (let i = 0; i < items.length; i++) if (items[i].valid) items[kept++] = items[i];
    items.length = kept;
  }
}
