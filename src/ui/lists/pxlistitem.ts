import { Node } from '#engine/node';

/** The holder of one row in a `pxlistview`. */
export class pxlistitem extends Node {
  itemIdx = 0;

  /** What the row shows; a new one ends the old. */
  get content(): Node | null {
    return this.children[0] ?? null;
  }
  set content(cell: Node) {
    this.destroyChildren();
    this.add(cell);
  }

  /** How much room the row takes, gaps included. */
  get itemSize(): { width: number; height: number } {
    return this;
  }
  set itemSize({ width, height }: { width: number; height: number }) {
    this.setSize(width, height);
  }
}
