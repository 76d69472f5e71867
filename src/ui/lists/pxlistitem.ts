import { Node } from '#engine/node';

/** The holder of one row in a `pxlistview`. */
export class pxlistitem extends Node {
  itemIdx = 0;

  /** What the row shows. Setting it destroys the old content. */
  get content(): Node | null {
    return this.children[0] ?? null;
  }
  set content(cell: Node) {
    this.destroyChildren();
    this.add(cell);
  }

  /** Size of the row with its gap. */
  get itemSize(): { width: number; height: number } {
    return this;
  }
  set itemSize({ width, height }: { width: number; height: number }) {
    this.setSize(width, height);
  }
}
