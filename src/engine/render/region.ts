import type { Texture } from 'pixi.js';

/** A part of a texture, in shares of its size. */
export interface Region {
  readonly texture: Texture;
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}
