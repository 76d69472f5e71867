import type { Class, Component } from '#engine/component';
import { Layout } from '#engine/layout/layout';
import { Node } from '#engine/node';
import { instantiate, type Prefab } from '#engine/prefab';
import { ScrollView } from '#engine/touch/scrollview';
import { pxlistitem } from '#ui/lists/pxlistitem';

/** What a list asks its delegate for: the number of rows, or one row's cell. */
export enum DelegateType {
  COUNT_TAG = 'COUNT_TAG',
  CELL_TAG = 'CELL_TAG',
}

/**
 * For `COUNT_TAG` it returns the number of rows. For `CELL_TAG` it fills the item and returns it; if the item has no
 * `content` yet, it first sets `content` and `itemSize`.
 */
export type ListDelegate = (list: Node, tag: DelegateType, row: number, item: pxlistitem) => unknown;

/**
 * A list of any length that has nodes only for the visible rows. Most screens call `show`; `setDelegate` is for lists
 * with different kinds of rows. Without either it is a plain scroll view.
 */
export class pxlistview extends ScrollView {
  /** For `show`: prefab of a cell, number of cells side by side, and the gap between them. */
  cell: Prefab | undefined;
  columns = 1;
  spacing = 0;
  /** Free space before the first row and after the last one; call `fit` after a change. */
  before = 0;
  after = 0;
  #delegate: ListDelegate | undefined;
  readonly #items = new Map<number, pxlistitem>();
  /** Lengths of the rows that were visible so far; all others are assumed to be as long as the first one. */
  #lengths: number[] = [];
  #usual = 0;
  /** Start of each row, and then the end of the last one. */
  #starts = [0];
  #measured = false;
  #filling = false;

  /** Shows one cell per entry. A later call refills the cells and keeps the scroll position. */
  show<Cell extends Component, Entry>(
    entries: readonly Entry[],
    type: Class<Cell>,
    fill: (cell: Cell, entry: Entry, index: number) => void,
  ): void {
    this.setDelegate((_, tag, row, item) => {
      if (tag === DelegateType.COUNT_TAG) return Math.ceil(entries.length / this.columns);
      if (item.content?.children.length !== this.columns) this.#build(item);
      item.content!.children.forEach((cell, column) => {
        const index = row * this.columns + column;
        cell.active = index < entries.length;
        if (!cell.active) return;
        const component = cell.getComponent(type);
        if (!component) throw new Error(`the cell "${cell.name}" of "${this.node.name}" has no ${type.name}`);
        fill(component, entries[index], index);
      });
      return item;
    });
    this.updateAllItems();
  }

  setDelegate(delegate: ListDelegate): void {
    this.#delegate = delegate;
    this.content.getComponent(Layout)!.enabled = false;
  }

  /** Builds all cells again and scrolls to the start. */
  reload(done?: () => void): void {
    for (const item of this.#items.values()) item.destroy();
    this.#items.clear();
    this.#lengths = [];
    this.#usual = 0;
    this.#measured = false;
    this.scrollToOffset({ x: 0, y: 0 });
    done?.();
  }

  /** Refills the cells. If the list is now too short for its scroll position, it scrolls to the start. */
  updateAllItems(done?: () => void): void {
    const before = this.#starts.at(-1)!;
    const count = this.#count();
    for (const [row, item] of this.#items) {
      if (row < count) this.#fill(item);
      else {
        item.destroy();
        this.#items.delete(row);
      }
    }
    this.#measure(count);
    const { x, y } = this.maxOffset;
    if (this.#starts[count] < before && this.#offset > (this.vertical ? y : x)) this.scrollToOffset({ x: 0, y: 0 });
    else this.#arrange();
    done?.();
  }

  /** Scrolls until the row is the first visible one, or to the end of the list. */
  scrollToItem(row: number): void {
    const count = this.#count();
    if (row < 0 || !count) return;
    this.#measure(count);
    const missing = () => {
      const { x, y } = this.maxOffset;
      return Math.min(this.#starts[Math.min(row, count - 1)], this.vertical ? y : x) - this.#offset;
    };
    // Rows that become visible for the first time may turn out longer or shorter, so the distance changes.
    do {
      const at = this.#offset + missing();
      this.scrollToOffset(this.vertical ? { y: at } : { x: at });
    } while (Math.abs(missing()) > 0.5);
  }

  /** Call it after the first `count` entries were removed: the visible rows stay where they are. */
  dropRows(count: number): void {
    const gone = this.#starts[Math.min(count, this.#starts.length - 1)] - this.#starts[0];
    this.#lengths.splice(0, count);
    const items = [...this.#items];
    this.#items.clear();
    for (const [row, item] of items) {
      item.itemIdx = row - count;
      if (row < count) item.destroy();
      else this.#items.set(item.itemIdx, item);
    }
    this.#measured = false;
    if (this.vertical) this.content.y -= gone;
    else this.content.x += gone;
    if (this.#offset < 0) this.scrollToOffset({ x: 0, y: 0 });
    else this.#arrange();
  }

  getItemByIdx(row: number): pxlistitem | undefined {
    return this.#items.get(row);
  }

  /** The first and the last visible row. */
  getTopItemIdx(): number {
    return this.#rowAt(this.#offset);
  }
  getBottomItemIdx(): number {
    return this.#rowAt(this.#offset + this.#room - 1);
  }

  /** Changes the size of the visible area and scrolls to the start. */
  set contentSize({ width, height }: { width: number; height: number }) {
    if (width === this.node.width && height === this.node.height) return;
    this.node.setSize(width, height);
    this.fit();
    this.scrollToOffset({ x: 0, y: 0 });
  }

  override fit(): void {
    super.fit();
    this.#measured = false;
    this.#arrange();
  }

  override onAttach(): void {
    super.onAttach();
    this.node.on('scrolling', this.#arrange, this);
  }

  get #offset(): number {
    return this.vertical ? this.offset.y : this.offset.x;
  }
  get #room(): number {
    return this.#along(this.node);
  }
  #along(node: Node): number {
    return this.vertical ? node.height : node.width;
  }
  #count(): number {
    return Number(this.#delegate?.(this.node, DelegateType.COUNT_TAG, 0, undefined as never) ?? 0);
  }

  /** The row at a distance from the start; beyond the ends the first or last one. */
  #rowAt(distance: number): number {
    let low = 0;
    let high = this.#usual ? Math.max(0, this.#starts.length - 2) : 0;
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if (this.#starts[middle] <= distance) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  /** Gives each visible row an item. */
  #arrange(): void {
    if (!this.#delegate) return;
    const count = this.#count();
    this.#measure(count);
    let row = this.#rowAt(this.#offset);
    while (row < count && this.#starts[row] < this.#offset + this.#room) {
      if (this.#items.get(row)?.content) {
        row++;
        continue;
      }
      const isCut = this.#starts[row] < this.#offset;
      const end = this.#starts[row + 1];
      this.#fill(this.#items.get(row) ?? this.#take(row));
      if (!this.#usual) break;
      this.#measure(count);
      // If a row at the upper edge turns out longer than assumed, the rows below it must not move.
      const longer = isCut ? this.#starts[row + 1] - end : 0;
      if (this.vertical) this.content.y += longer;
      else this.content.x -= longer;
      row = longer ? this.#rowAt(this.#offset) : row + 1;
    }
  }

  /** Reuses an item that isn't visible any more, or makes a new one. */
  #take(row: number): pxlistitem {
    const offset = this.#offset;
    let item: pxlistitem | undefined;
    for (const [old, used] of this.#items) {
      if (this.#starts[old + 1] > offset && this.#starts[old] < offset + this.#room) continue;
      this.#items.delete(old);
      item = used;
      break;
    }
    if (!item) {
      const made = new pxlistitem('item');
      made.on('size-changed', () => this.#resized(made), this);
      item = this.content.add(made);
    }
    item.itemIdx = row;
    this.#items.set(row, item);
    return item;
  }

  #fill(item: pxlistitem): void {
    this.#filling = true;
    const filled = this.#delegate!(this.node, DelegateType.CELL_TAG, item.itemIdx, item);
    this.#filling = false;
    if (filled) this.#note(item);
  }

  #note(item: pxlistitem): void {
    const length = this.#along(item);
    if (length !== (this.#lengths[item.itemIdx] ?? this.#usual)) this.#measured = false;
    this.#usual ||= length;
    this.#lengths[item.itemIdx] = length;
  }

  #resized(item: pxlistitem): void {
    if (this.#filling) return;
    this.#note(item);
    this.#arrange();
  }

  #measure(count: number): void {
    if (!this.#measured || this.#starts.length !== count + 1) {
      this.#measured = true;
      this.#starts.length = count + 1;
      this.#starts[0] = this.before;
      for (let row = 0; row < count; row++) {
        this.#starts[row + 1] = this.#starts[row] + (this.#lengths[row] ?? this.#usual);
      }
      const { width, height } = this.node;
      const length = this.#starts[count] + this.after;
      if (this.vertical) this.content.setSize(width, Math.max(length, height));
      else this.content.setSize(Math.max(length, width), height);
    }
    for (const [row, item] of this.#items) {
      const middle = this.#starts[row] + this.#along(item) / 2;
      if (this.vertical) item.setPosition(0, -middle);
      else item.setPosition(middle, 0);
    }
  }

  #build(item: pxlistitem): void {
    const { columns, spacing, vertical } = this;
    const line = new Node('cells');
    for (let i = 0; i < columns; i++) {
      const cell = line.add(instantiate(this.cell!));
      const place = i - (columns - 1) / 2;
      if (vertical) cell.x = place * (cell.width + spacing);
      else cell.y = -place * (cell.height + spacing);
    }
    const { width, height } = line.children[0];
    item.content = line;
    item.itemSize = vertical
      ? { width: this.node.width, height: height + spacing }
      : { width: width + spacing, height: this.node.height };
  }
}
