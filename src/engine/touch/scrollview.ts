import { engine } from '#engine/engine';
import type { Node, Point } from '#engine/node';
import { type Tween, tween } from '#engine/time/tween';
import { Control } from '#engine/touch/control';
import type { NodeTouch } from '#engine/touch/nodetouch';

/** Distance at which a touch becomes a drag, and no longer presses what is under it. */
const DRAG = 7;
/** Share of the speed that is left after a second without a finger. */
const GLIDE = 0.12;
/** How hard an edge pulls back. */
const SPRING = 14;
/** Speed below which the content stops, in units per second. */
const REST = 12;

/** One direction of the movement. The offset grows from 0 at the start to the content's hidden length. */
class Axis {
  speed = 0;
  /** Distance dragged since the last frame. */
  dragged = 0;

  measure(dt: number): void {
    if (dt <= 0) return;
    this.speed += (this.dragged / dt - this.speed) * (1 - Math.exp(-dt / 0.04));
    this.dragged = 0;
  }

  /** The offset after a frame without a finger. */
  step(offset: number, max: number, dt: number): number {
    const edge = Math.min(max, Math.max(0, offset));
    const past = offset - edge;
    if (!past) {
      const next = offset + this.speed * dt;
      this.speed *= GLIDE ** dt;
      if (Math.abs(this.speed) < REST) this.speed = 0;
      return next;
    }
    // A critically damped spring: back to the edge without swinging, the same at every frame rate.
    const pull = this.speed + SPRING * past;
    const fade = Math.exp(-SPRING * dt);
    const next = (past + pull * dt) * fade;
    this.speed = (this.speed - SPRING * pull * dt) * fade;
    // Back inside, the content keeps its speed.
    if (next * past <= 0) return edge;
    if (Math.abs(next) + Math.abs(this.speed) / SPRING > 0.5) return edge + next;
    this.speed = 0;
    return edge;
  }
}

/** Past an end the content follows half as fast. */
const pull = (offset: number, way: number, max: number): number =>
  offset + way >= 0 && offset + way <= max ? way : way / 2;

/**
 * Moves the content (the first child of the child "view") under the finger. Its node sends 'scrolling' at every step and
 * 'scroll-ended' when the content has come to rest. Switched off, it doesn't scroll.
 */
export class ScrollView extends Control {
  vertical = true;
  horizontal = false;
  /** A drag cancels the touch of the control under the finger and keeps the touch from the nodes above. */
  cancelInnerEvents = true;
  /** Moves also when the finger is on a scroll view inside this one, which then moves as well. */
  isNeedNestedList = false;
  readonly #x = new Axis();
  readonly #y = new Axis();
  #held: NodeTouch | undefined;
  #cancelled = false;
  #moving = false;
  /** Whether 'scroll-ended' has to be sent when the content rests. */
  #travelled = false;
  #glide: Tween<Point> | undefined;

  get view(): Node {
    return this.node.find('view')!;
  }
  get content(): Node {
    return this.view.children[0];
  }

  /** How far the content is scrolled from its left and upper end. */
  get offset(): Point {
    const edge = this.#edge();
    return { x: edge.x - this.content.x, y: this.content.y - edge.y };
  }
  set offset(value: Point) {
    this.#place(value.x, value.y);
  }

  /** The offset at the right and lower end. */
  get maxOffset(): Point {
    const { view, content } = this;
    return { x: Math.max(0, content.box.width - view.width), y: Math.max(0, content.box.height - view.height) };
  }

  /** Ends gliding and timed scrolling; content beyond its ends still comes back. */
  stopScroll(): void {
    this.#glide?.stop();
    this.#glide = undefined;
    this.#x.speed = 0;
    this.#y.speed = 0;
  }

  /** An axis left out stays. Without a time the content is there at once. */
  scrollToOffset(to: Partial<Point>, seconds = 0): void {
    this.stopScroll();
    const max = this.maxOffset;
    const from = this.offset;
    const x = Math.min(max.x, Math.max(0, to.x ?? from.x));
    const y = Math.min(max.y, Math.max(0, to.y ?? from.y));
    if (seconds <= 0) {
      this.#place(x, y);
      this.#moving = true;
      return;
    }
    this.#glide = tween(from, this.node)
      .to(seconds, { x, y }, { ease: 'quadOut', onStep: () => this.#place(from.x, from.y) })
      .call(() => {
        this.#glide = undefined;
        this.#moving = true;
      })
      .start();
  }

  /** Shares of the way: x from 0 at the left to 1 at the right, y from 1 at the top to 0 at the bottom. */
  scrollToShare(to: Partial<Point>, seconds = 0): void {
    const max = this.maxOffset;
    const x = to.x === undefined ? undefined : to.x * max.x;
    const y = to.y === undefined ? undefined : (1 - to.y) * max.y;
    this.scrollToOffset({ x, y }, seconds);
  }
  scrollToTop(seconds = 0): void {
    this.scrollToShare({ y: 1 }, seconds);
  }
  scrollToBottom(seconds = 0): void {
    this.scrollToShare({ y: 0 }, seconds);
  }
  scrollToLeft(seconds = 0): void {
    this.scrollToShare({ x: 0 }, seconds);
  }
  scrollToRight(seconds = 0): void {
    this.scrollToShare({ x: 1 }, seconds);
  }

  /** Gives the viewport the node's size; the content keeps its offset. */
  fit(): void {
    const { node, view } = this;
    const { x, y } = this.offset;
    view.setSize(node.width, node.height);
    view.setPosition(node.width * (view.anchorX - node.anchorX), node.height * (view.anchorY - node.anchorY));
    this.#move(x, y);
    this.#settle();
  }

  override onEnable(): void {
    this.fit();
    this.node.on('size-changed', this.fit, this);
    this.content.on('size-changed', this.#settle, this);
  }

  override onDisable(): void {
    this.node.off('size-changed', this.fit, this);
    this.content.off('size-changed', this.#settle, this);
    this.#held = undefined;
    this.stopScroll();
    const { x, y } = this.offset;
    const max = this.maxOffset;
    this.#move(Math.min(max.x, Math.max(0, x)), Math.min(max.y, Math.max(0, y)));
  }

  override capture(touch: NodeTouch): void {
    if (touch.type === 'touch-start') {
      if (this.#held || (!this.isNeedNestedList && this.#inner(touch))) return;
      this.stopScroll();
      this.#held = touch;
      this.#cancelled = false;
    }
    if (touch !== this.#held) return;
    if (touch.type === 'touch-move') this.#drag(touch);
    else if (touch.type !== 'touch-start') this.#held = undefined;
  }

  /** If there is nothing to scroll, touches on empty places also reach the nodes beneath. */
  override touched(touch: NodeTouch): void {
    if (touch.phase !== 'target') return;
    if (this.cancelInnerEvents) touch.stop();
    const { x, y } = this.maxOffset;
    if (!(this.vertical && y) && !(this.horizontal && x)) touch.preventSwallow = true;
  }

  override wheel(x: number, y: number): boolean {
    const from = this.offset;
    const way = this.vertical ? { x: from.x + (this.horizontal ? x : 0), y: from.y + y } : { x: from.x + (x || y) };
    this.scrollToOffset(way);
    const now = this.offset;
    return now.x !== from.x || now.y !== from.y;
  }

  override update(_dt: number): void {
    const dt = engine.realDelta;
    if (this.#held) {
      this.#x.measure(dt);
      this.#y.measure(dt);
      return;
    }
    if (!this.#moving || this.#glide) return;
    const from = this.offset;
    const max = this.maxOffset;
    const x = this.#x.step(from.x, max.x, dt);
    const y = this.#y.step(from.y, max.y, dt);
    if (x !== from.x || y !== from.y) this.#place(x, y);
    else {
      this.#moving = false;
      if (this.#travelled) this.node.emit('scroll-ended', this);
      this.#travelled = false;
    }
  }

  /** Content that got shorter comes back into view. */
  #settle(): void {
    this.#moving = true;
  }

  /** Another scroll view between this one and the finger. */
  #inner(touch: NodeTouch): boolean {
    const below = touch.path.slice(touch.path.indexOf(this.node) + 1);
    return below.some((node) => node.getComponent(ScrollView)?.life.on);
  }

  #drag(touch: NodeTouch): void {
    const { x, y } = this.offset;
    const max = this.maxOffset;
    const dx = this.horizontal ? pull(x, -touch.dx, max.x) : 0;
    const dy = this.vertical ? pull(y, touch.dy, max.y) : 0;
    this.#x.dragged += dx;
    this.#y.dragged += dy;
    this.#moving = true;
    if (dx || dy) this.#place(x + dx, y + dy);
    if (!this.cancelInnerEvents || this.#cancelled || touch.distance <= DRAG) return;
    this.#cancelled = true;
    if (touch.target !== this.node && !this.#inner(touch)) touch.takeOver(this.node);
  }

  #place(x: number, y: number): void {
    this.#move(x, y);
    this.#travelled = true;
    this.node.emit('scrolling', this);
  }

  #move(x: number, y: number): void {
    const edge = this.#edge();
    this.content.setPosition(edge.x - x, edge.y + y);
  }

  /** Where the content stands at offset 0. */
  #edge(): Point {
    const { view, content } = this;
    return {
      x: content.width * content.anchorX * content.scaleX - view.width * view.anchorX,
      y: view.height * (1 - view.anchorY) - content.height * (1 - content.anchorY) * content.scaleY,
    };
  }
}
