import { cosOf, sinOf } from '#engine/angles';
import type { Class, Component } from '#engine/component';
import { Emitter } from '#engine/emitter';
import { KeptList } from '#engine/keptlist';
import { disable, enable, end, load, preload } from '#engine/life';

/** What changed since the last drawing. */
export const Change = { place: 1, look: 2, children: 4, shown: 8, pose: 16 } as const;

/** Nodes that the next drawing has to look at. */
export const changed = new KeptList<Node>();

/** Values that screens keep on nodes; features add their keys by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by its users
export interface NodeStore {}

export interface Point {
  x: number;
  y: number;
}

export interface Box extends Point {
  width: number;
  height: number;
}

export class Node extends Emitter {
  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly store: NodeStore = {};
  /** Active, and so is every node above it, up to the engine. */
  live = false;
  valid = true;
  changes = 0;
  /** Set on the root of a prefab: the nodes inside don't fill fields of the prefabs around it. */
  sealed = false;
  #leaving = false;
  #active = true;
  #x = 0;
  #y = 0;
  #scaleX = 1;
  #scaleY = 1;
  #angle = 0;
  #opacity = 255;
  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;

  constructor(public name = '') {
    super();
  }

  // --- placing: x to the right, y up, angle in degrees counter-clockwise

  get x(): number {
    return this.#x;
  }
  set x(value: number) {
    if (value === this.#x) return;
    this.#x = value;
    this.mark(Change.place);
  }
  get y(): number {
    return this.#y;
  }
  set y(value: number) {
    if (value === this.#y) return;
    this.#y = value;
    this.mark(Change.place);
  }
  get scaleX(): number {
    return this.#scaleX;
  }
  set scaleX(value: number) {
    if (value === this.#scaleX) return;
    this.#scaleX = value;
    this.mark(Change.place);
  }
  get scaleY(): number {
    return this.#scaleY;
  }
  set scaleY(value: number) {
    if (value === this.#scaleY) return;
    this.#scaleY = value;
    this.mark(Change.place);
  }
  /** Both axes at once. */
  get scale(): number {
    return this.#scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get angle(): number {
    return this.#angle;
  }
  set angle(value: number) {
    if (value === this.#angle) return;
    this.#angle = value;
    this.mark(Change.place);
  }
  /** 0 to 255, inherited by the subtree. */
  get opacity(): number {
    return this.#opacity;
  }
  set opacity(value: number) {
    if (value === this.#opacity) return;
    this.#opacity = value;
    this.mark(Change.place);
  }
  get width(): number {
    return this.#width;
  }
  set width(value: number) {
    this.setSize(value, this.#height);
  }
  get height(): number {
    return this.#height;
  }
  set height(value: number) {
    this.setSize(this.#width, value);
  }
  get anchorX(): number {
    return this.#anchorX;
  }
  get anchorY(): number {
    return this.#anchorY;
  }

  setPosition(x: number, y: number): this {
    this.x = x;
    this.y = y;
    return this;
  }

  setSize(width: number, height: number): this {
    if (width === this.#width && height === this.#height) return this;
    this.#width = width;
    this.#height = height;
    this.mark(Change.look);
    this.emit('size-changed');
    return this;
  }

  setAnchor(x: number, y: number): this {
    if (x === this.#anchorX && y === this.#anchorY) return this;
    this.#anchorX = x;
    this.#anchorY = y;
    this.mark(Change.look);
    return this;
  }

  /** Converts a point of this node's space to design space, where the middle of the screen is (360, 640). */
  toWorld(x = 0, y = 0): Point {
    for (let node: Node | null = this; node; node = node.parent) {
      x *= node.#scaleX;
      y *= node.#scaleY;
      if (node.#angle) {
        const cos = cosOf(node.#angle);
        const sin = sinOf(node.#angle);
        const turned = x * cos - y * sin;
        y = x * sin + y * cos;
        x = turned;
      }
      x += node.#x;
      y += node.#y;
    }
    return { x, y };
  }

  /** Converts a point of design space to this node's space. */
  toLocal(x: number, y: number, out: Point = { x: 0, y: 0 }): Point {
    if (this.parent) this.parent.toLocal(x, y, out);
    else {
      out.x = x;
      out.y = y;
    }
    let px = out.x - this.#x;
    let py = out.y - this.#y;
    if (this.#angle) {
      const cos = cosOf(-this.#angle);
      const sin = sinOf(-this.#angle);
      const turned = px * cos - py * sin;
      py = px * sin + py * cos;
      px = turned;
    }
    out.x = px / (this.#scaleX || 1e-9);
    out.y = py / (this.#scaleY || 1e-9);
    return out;
  }

  get worldPosition(): Point {
    return this.toWorld();
  }
  set worldPosition(point: Point) {
    const local = this.parent ? this.parent.toLocal(point.x, point.y) : point;
    this.setPosition(local.x, local.y);
  }

  /** The node's rectangle in its parent's space; `angle` is ignored. */
  get box(): Box {
    const width = this.#width * Math.abs(this.#scaleX);
    const height = this.#height * Math.abs(this.#scaleY);
    const left = this.#scaleX < 0 ? 1 - this.#anchorX : this.#anchorX;
    const low = this.#scaleY < 0 ? 1 - this.#anchorY : this.#anchorY;
    return { x: this.#x - width * left, y: this.#y - height * low, width, height };
  }

  /** Whether a point of design space lies on the node's rectangle. */
  covers(x: number, y: number): boolean {
    const p = this.toLocal(x, y);
    const left = -this.#width * this.#anchorX;
    const low = -this.#height * this.#anchorY;
    return p.x >= left && p.x <= left + this.#width && p.y >= low && p.y <= low + this.#height;
  }

  // --- the tree

  get active(): boolean {
    return this.#active;
  }
  set active(value: boolean) {
    if (value === this.#active) return;
    this.#active = value;
    this.mark(Change.shown);
    if (value && this.parent?.live) this.#wake();
    else if (!value && this.live) this.#rest();
  }

  add<T extends Node>(child: T): T {
    return this.insert(child, this.children.length);
  }

  /** Index 0 lies beneath all others; an index past the end is on top. */
  insert<T extends Node>(child: T, index: number): T {
    const old = child.parent;
    const place = Math.min(Math.max(0, index), this.children.length - 1);
    if (old === this && this.children[place] === child) return child;
    if (old) {
      old.children.splice(old.children.indexOf(child), 1);
      if (old !== this) old.mark(Change.children);
    }
    this.children.splice(Math.max(0, index), 0, child);
    child.parent = this;
    this.mark(Change.children);
    if (child.live && !this.live) child.#rest();
    else if (!child.live && this.live && child.#active) child.#wake();
    return child;
  }

  /** Takes the node out of its parent; it stays usable. */
  remove(): void {
    const parent = this.parent;
    if (!parent) return;
    if (this.live) this.#rest();
    const index = parent.children.indexOf(this);
    if (index >= 0) parent.children.splice(index, 1);
    this.parent = null;
    parent.mark(Change.children);
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    this.parent?.insert(this, index);
  }

  /** A child by name, or a node further down by path ("node_nor/text"); the first of a name wins. */
  find(path: string): Node | null {
    let node: Node | undefined = this;
    for (const name of path.split('/')) {
      node = node.children.find((child) => child.name === name);
      if (!node) return null;
    }
    return node;
  }

  /** Destroys the node and all below it before it returns; its fields stay readable. */
  destroy(): void {
    if (!this.valid || this.#leaving) return;
    this.#leaving = true;
    if (this.live) this.#rest();
    this.#end();
    this.remove();
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  // --- components

  addComponent<T extends Component>(type: new () => T, values?: Partial<T>): T {
    return this.attach(Object.assign(new type(), values));
  }

  attach<T extends Component>(component: T): T {
    component.node = this;
    this.components.push(component);
    component.onAttach();
    this.mark(Change.look);
    if (this.live) {
      preload(component);
      load(component);
      enable(component);
    }
    return component;
  }

  /** The first component of the class or of one derived from it. */
  getComponent<T extends Component>(type: Class<T>): T | null {
    for (const component of this.components) if (component instanceof type) return component;
    return null;
  }
  /** The components of a class on its children. */
  parts<T extends Component>(type: Class<T>): T[] {
    return this.children.flatMap((child) => child.getComponent(type) ?? []);
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    disable(component);
    end(component);
    this.components.splice(this.components.indexOf(component), 1);
    this.mark(Change.look);
  }

  /** Called when `component.enabled` has changed. */
  refreshComponent(component: Component): void {
    if (component.enabled && this.live) enable(component);
    else disable(component);
    this.mark(Change.look);
  }

  mark(change: number): void {
    if (!this.changes) changed.add(this);
    this.changes |= change;
  }

  // --- life cycle

  #wake(): void {
    const woken: Component[] = [];
    this.#gather(woken);
    // Hooks may change the tree: each step checks the component again, and no hook runs twice.
    for (const component of woken) preload(component);
    for (const component of woken) load(component);
    for (const component of woken) enable(component);
  }

  #gather(woken: Component[]): void {
    this.live = true;
    for (const component of this.components) woken.push(component);
    for (const child of this.children) if (child.#active && !child.live) child.#gather(woken);
  }

  #rest(): void {
    this.live = false;
    for (const component of [...this.components]) disable(component);
    for (const child of [...this.children]) if (child.live) child.#rest();
  }

  #end(): void {
    this.#leaving = true;
    for (const component of [...this.components]) end(component);
    for (const child of [...this.children]) child.#end();
    this.valid = false;
    this.off();
  }
}
