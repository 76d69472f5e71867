import { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';

/** A picture, for code without a prefab; the node gets the picture's size. */
export class PxSprite extends Node {
  readonly #sprite = this.addComponent(Sprite);

  constructor(path = '') {
    super();
    this.setSpriteFrameResName(path);
  }

  getSpriteComponent(): Sprite {
    return this.#sprite;
  }

  setSpriteFrameResName(path: string): void {
    if (path) this.#sprite.picture = path;
  }
}
