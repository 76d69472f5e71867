import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';

/** Gives a node's sprite another picture; an unknown path changes nothing. */
export function replaceSpriteFrame(node: Node | null | undefined, path: string): void {
  const sprite = node?.getComponent(Sprite);
  if (sprite) sprite.picture = path;
}
