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
    /** The drawing floor's side of the node; it goes when the node goes. */
    view?: View;
  }
}

/** Mirrors one node. Its own quads lie beneath its children. */
export class View extends ViewContainer {
  override readonly renderPipeId = 'engine';
  override readonly batched = true;
  readonly layers: Quads[] = [];
  /** The quads need more room, or other textures, than the batches know. */
  grown = false;
  /** Pictures that have to be there before it is shown for the first time. */
  awaited = 0;
  /** The picture shown last: it stays until the next one is decoded. */
  picture: { frame: SpriteFrame; region: Region } | undefined;
  skeleton: Skeleton | undefined;
  swarm: Swarm | undefined;
  /** What its swarm is drawn from. */
  sheet: SheetPictures | undefined;
  /** Pictures of the skeleton's parts. */
  parts: (Region | undefined)[] = [];
  /** Their shapes for the line around it. */
  rims: (Region | undefined)[] = [];
  /** Changes when all drawings have moved. */
  age = 0;
  #layer = 0;

  constructor(readonly owner?: Node) {
    super({});
    this.allowChildren = true;
  }

  /** Ends the old look; what follows until `finish` is the new one. */
  begin(): void {
    for (const quads of this.layers) quads.count = 0;
    this.#layer = 0;
  }

  /** The quads to put a region in; neighbours of one texture share them. */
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

  /** The same with one for each texture, however they take turns. */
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

  /** Shows what is there. */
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
