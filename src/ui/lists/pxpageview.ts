import { Node } from '#engine/node';
import { type Tween, tween } from '#engine/time/tween';
import { Control } from '#engine/touch/control';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** px; a finger that has moved further than this drags. */
const DRAG = 32;
/** px in one step; a page that is moved this fast turns, even after a short way. */
const FLICK = 10;
const SLIDE = 0.3;

export interface PageEvent {
  /** 'pageChange' also comes when a dragged page has gone back to its place. */
  name: 'began' | 'moved' | 'pageChange' | 'clicked';
  pageView: pxpageview;
  /** Counts from 1. */
  pageIdx: number;
  /** Only for 'moved'. */
  dir?: 'x' | 'y';
}

/** Shows items on pages with columns and rows; a drag or a flick turns the page. Its node is the visible area. */
export class pxpageview extends Control {
  vertical = false;
  column = 1;
  row = 1;
  columnSpace = 0;
  rowSpace = 0;
  padding = { left: 0, right: 0, top: 0, bottom: 0 };
  /** After the last page comes the first one again. */
  bCirc = false;
  /** Share of the visible area by which a page must be dragged to turn. */
  nScrollAutoPercent = 0.5;
  /** The first and the last page can be dragged a little beyond the end. */
  bBounce = true;
  #items: Node[] = [];
  #pages: Node[] = [];
  #current = 0;
  /** Distance of the current page from its place; positive towards the later pages. */
  #offset = 0;
  #speed = 0;
  #held: NodeTouch | undefined;
  #dragged = false;
  #slide: Tween<{ offset: number }> | undefined;
  #listener: ((event: PageEvent) => void) | undefined;

  /** The item shows after the next `reload`. */
  addItem(item: Node): this {
    this.#items.push(item);
    return this;
  }

  getItemByIdx(index: number): Node | undefined {
    return this.#items[index];
  }

  /** Lays the pages out and shows the first. */
  reload(): this {
    const { width, height, anchorX, anchorY } = this.node;
    const { column, row, columnSpace, rowSpace, padding } = this;
    const cellWidth = (width - padding.left - padding.right - columnSpace * (column - 1)) / column;
    const cellHeight = (height - padding.top - padding.bottom - rowSpace * (row - 1)) / row;
    const old = this.#pages;
    this.#pages = Array.from({ length: Math.ceil(this.#items.length / (column * row)) }, () =>
      this.node.add(new Node('page')),
    );
    this.#items.forEach((item, index) => {
      const place = index % (column * row);
      const x = padding.left + (place % column) * (cellWidth + columnSpace) + cellWidth / 2;
      const y = padding.top + Math.floor(place / column) * (cellHeight + rowSpace) + cellHeight / 2;
      item.setPosition(x - width * anchorX, height * (1 - anchorY) - y);
      this.#pages[Math.floor(index / (column * row))].add(item);
    });
    for (const page of old) page.destroy();
    this.#slide?.stop();
    this.#current = 0;
    this.#place(0);
    return this;
  }

  removeAllPages(): void {
    this.#items = [];
    this.reload();
  }

  onTouch(listener: (event: PageEvent) => void): this {
    this.#listener = listener;
    return this;
  }

  /** `page` counts from 0, like everywhere except in events. */
  gotoPage(page: number, animated = false, forward = page > this.#current): void {
    const isCurrent = page === this.#current;
    if (!this.#pages[page] || (animated && isCurrent && !this.#offset)) return;
    this.#slide?.stop();
    if (!animated) this.#rest(page);
    else if (isCurrent) this.#turn(undefined, 0);
    else this.#turn(page, forward ? 1 : -1);
  }

  getPageCount(): number {
    return this.#pages.length;
  }
  getCurPageIdx(): number {
    return this.#current;
  }

  override capture(touch: NodeTouch): void {
    if (touch.type === 'touch-start' && !this.#held) {
      this.#held = touch;
      this.#dragged = false;
      this.#speed = 0;
      this.#slide?.stop();
      this.#tell('began');
    } else if (touch === this.#held) {
      if (touch.type === 'touch-move') this.#drag(touch);
      else this.#release(touch.type === 'touch-end');
    }
  }

  override onDisable(): void {
    this.#held = undefined;
    this.#slide?.stop();
    this.#place(0);
  }

  #drag(touch: NodeTouch): void {
    const far = (way: number) => Math.abs(way) > DRAG;
    const dir = far(touch.x - touch.startX) ? 'x' : far(touch.y - touch.startY) ? 'y' : undefined;
    if (dir) {
      if (!this.#dragged && touch.target !== this.node) touch.takeOver(this.node);
      this.#dragged = true;
      this.#tell('moved', dir);
    }
    const way = this.vertical ? -touch.dy : touch.dx;
    const isEnd = this.#beside(-Math.sign(this.#offset + way)) === undefined;
    this.#speed = !isEnd ? way : this.bBounce ? way / (Math.abs(this.#offset) / this.#length + 2) : -this.#offset;
    this.#place(this.#offset + this.#speed);
  }

  #release(isEnd: boolean): void {
    this.#held = undefined;
    const isClick = isEnd && !this.#dragged && Math.abs(this.#offset) < DRAG;
    const turns = (side: number) =>
      -side * this.#offset > this.#length * this.nScrollAutoPercent || -side * this.#speed > FLICK;
    const side = turns(-1) ? -1 : turns(1) ? 1 : 0;
    this.#turn(this.#beside(side), side);
    if (isClick) this.#tell('clicked');
  }

  get #length(): number {
    return this.vertical ? this.node.height : this.node.width;
  }

  /** The page before (-1) or after (1) the current one. */
  #beside(side: number): number | undefined {
    const count = this.#pages.length;
    const page = this.bCirc ? (this.#current + side + count) % count : this.#current + side;
    return this.#pages[page] && page !== this.#current ? page : undefined;
  }

  /** Slides to a page that comes from this side; without a page, back to the current one. */
  #turn(page: number | undefined, side: number): void {
    const move = { offset: this.#offset };
    const onStep = () => (page === undefined ? this.#place(move.offset) : this.#place(move.offset, side, page));
    this.#slide = tween(move, this.node)
      .to(SLIDE, { offset: page === undefined ? 0 : -side * this.#length }, { onStep })
      .call(() => this.#rest(page ?? this.#current))
      .start();
  }

  #rest(page: number): void {
    this.#current = page;
    this.#place(0);
    this.#tell('pageChange');
  }

  /** Moves the current page, and beside it the next one that becomes visible. */
  #place(offset: number, side = -Math.sign(offset), beside = this.#beside(side)): void {
    this.#offset = offset;
    this.#pages.forEach((page, index) => {
      page.active = index === this.#current || index === beside;
      const at = index === this.#current ? offset : offset + side * this.#length;
      if (this.vertical) page.setPosition(0, -at);
      else page.setPosition(at, 0);
    });
  }

  #tell(name: PageEvent['name'], dir?: 'x' | 'y'): void {
    this.#listener?.({ name, pageView: this, pageIdx: this.#current + 1, dir });
  }
}
