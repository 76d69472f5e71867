import { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';

/** A picture made by code; the node takes its size. */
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
