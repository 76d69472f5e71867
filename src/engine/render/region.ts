import type { Texture } from 'pixi.js';

/** A drawing's place on a texture, in shares of its size. */
export class Region {
  /** Asked for since the atlas was last tidied. */
  isUsed = true;
  /** Its room went to others: it has to be drawn anew. */
  isGone = false;

  constructor(
    public texture: Texture,
    public left = 0,
    public top = 0,
    public right = 1,
    public bottom = 1,
  ) {}
}
