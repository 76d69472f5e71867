import type { Texture } from 'pixi.js';

/** A drawing's place on a texture, in shares of its size. */
export class Region {
  /** Asked for since the atlas was last tidied. */
  isUsed = true;
  /** The drawing was removed from its page and has to be made again. */
  isGone = false;

  left = 0;
  top = 0;
  right = 1;
  bottom = 1;

  constructor(public texture: Texture) {}
}
