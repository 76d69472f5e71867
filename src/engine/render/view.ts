import { ViewContainer } from 'pixi.js';
import { cosOf, sinOf } from '#engine/angles';
import { Change, type Node } from '#engine/node';
import type { SpriteFrame } from '#engine/picture/spriteframe';
import type { Swarm } from '#engine/picture/swarm';
import type { SheetPictures } from '#engine/render/drawswarm';
import { Quads } from '#engine/render/quads';
import type { Region } from '#engine/render/region';
import type { Skeleton } from '#engine/skeleton/skeleton';

declare module '#engine/node' {
  interface Node {
    /** Set by the renderer. */
    view?: View;
  }
}

/** Draws one node. Its own quads are beneath its children. */
export class View extends ViewContainer {
  override readonly renderPipeId = 'engine';
  override readonly batched = true;
  readonly layers: Quads[] = [];
  /** The batches must be built again: the quads need more room, or other textures. */
  grown = false;
  /** Number of pictures that must be decoded before the view is shown for the first time. */
  awaited = 0;
  /** The picture shown last: it stays until the next one is decoded. */
  picture: { frame: SpriteFrame; region: Region } | undefined;
  skeleton: Skeleton | undefined;
  swarm: Swarm | undefined;
  /** What its swarm is drawn from. */
  sheet: SheetPictures | undefined;
  /** Pictures of the skeleton's parts. */
  parts: (Region | undefined)[] = [];
  /** Pictures of the parts' shapes, for the outline. */
  rims: (Region | undefined)[] = [];
  /** The renderer's `age` when this view was last refreshed; a view with an older one is drawn again. */
  age = 0;
  #layer = 0;

  constructor(readonly owner?: Node) {
    super({});
    this.allowChildren = true;
  }

  /** Removes the old quads; those added until `finish` replace them. */
  begin(): void {
    for (const quads of this.layers) quads.count = 0;
    this.#layer = 0;
  }

  /** The quads to which a region is added; neighbours with the same texture share them. */
  quads(region: Region): Quads {
    const { layers } = this;
    let quads = layers[this.#layer];
    if (quads?.count && quads.texture.source !== region.texture.source) quads = layers[++this.#layer];
    if (!quads) {
      quads = new Quads(this, region.texture);
      layers.push(quads);
    } else if (quads.texture.source !== region.texture.source) {
      quads.texture = region.texture;
      this.grown = true;
    }
    return quads;
  }

  /** Like `quads`, but all regions of a texture share their quads, in whatever order they come. */
  pile(region: Region): Quads {
    const { layers } = this;
    const { source } = region.texture;
    for (let i = 0; i < layers.length; i++) if (layers[i].texture.source === source) return layers[i];
    const quads = new Quads(this, region.texture);
    layers.push(quads);
    return quads;
  }

  finish(): void {
    for (const quads of this.layers) if (quads.settle()) this.grown = true;
    this.onViewUpdate();
  }

  show(): void {
    this.visible = this.owner!.active && this.awaited <= 0;
  }

  /** Shows the view although pictures are missing. */
  stopWaiting(): void {
    this.awaited = Number.NEGATIVE_INFINITY;
    this.owner!.mark(Change.shown);
  }

  /** The node has moved, turned, grown or faded. */
  follow(): void {
    this.alpha = this.owner!.opacity / 255;
    this._onUpdate();
  }

  /** Straight from the node: its y points up, the screen's down. */
  override updateLocalTransform(): void {
    const { owner, localTransform } = this;
    if (!owner) return;
    const { scaleX, scaleY, angle } = owner;
    if (angle) {
      const cos = cosOf(angle);
      const sin = sinOf(angle);
      localTransform.set(cos * scaleX, -sin * scaleX, sin * scaleY, cos * scaleY, owner.x, -owner.y);
    } else localTransform.set(scaleX, 0, 0, scaleY, owner.x, -owner.y);
  }

  protected override updateBounds(): void {}
}
