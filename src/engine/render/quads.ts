import type { Batch, BatchableMeshElement, Batcher, Matrix, Texture } from 'pixi.js';
import type { Region } from '#engine/render/region';
import type { View } from '#engine/render/view';

/** Numbers a quad takes: four corners, left, top, right and bottom in the texture, colour, look. */
export const QUAD = 14;

/** Packs a colour 0xrrggbb and an alpha from 0 to 1 into one number, as the batch needs it. */
export function paint(color: number, alpha = 1): number {
  const turned = ((color & 0xff) << 16) | (color & 0xff00) | ((color >> 16) & 0xff);
  return ((Math.min(255, Math.max(0, alpha * 255)) << 24) | turned) >>> 0;
}

/** Where a picture lies on its texture. */
type Edges = Pick<Region, 'left' | 'top' | 'right' | 'bottom'>;

/** Some quads of one texture, drawn together: a picture, a stretched panel, a line of letters, a figure. */
export class Quads implements Partial<BatchableMeshElement> {
  readonly batcherName = 'engine';
  readonly packAsQuad = false;
  readonly topology = 'triangle-list';
  readonly roundPixels = 0;
  readonly data: number[] = [];
  count = 0;
  /** Quads for which the batch reserves space: a few more or less don't force it to be built again. */
  room = 0;
  attributeSize = 0;
  indexSize = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;

  constructor(
    readonly view: View,
    public texture: Texture,
  ) {}

  get blendMode() {
    return this.view.groupBlendMode;
  }
  get transform(): Matrix {
    return this.view.groupTransform;
  }

  /** An upright rectangle; y points down here. */
  rect(x0: number, y0: number, x1: number, y1: number, region: Edges, color: number, style: number): void {
    const { data } = this;
    let i = this.count++ * QUAD;
    data[i++] = x0;
    data[i++] = y0;
    data[i++] = x1;
    data[i++] = y0;
    data[i++] = x1;
    data[i++] = y1;
    data[i++] = x0;
    data[i++] = y1;
    data[i++] = region.left;
    data[i++] = region.top;
    data[i++] = region.right;
    data[i++] = region.bottom;
    data[i++] = color;
    data[i] = style;
  }

  /** Reserves space for its quads; true when that had to grow. */
  settle(): boolean {
    if (this.count <= this.room) return false;
    this.room = this.count === 1 ? 1 : Math.ceil(this.count * 1.25);
    this.attributeSize = this.room * 4;
    this.indexSize = this.room * 6;
    return true;
  }
}
