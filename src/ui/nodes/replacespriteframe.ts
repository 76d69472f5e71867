import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';

/** Shows the picture of a path on a node that has a sprite; an unknown path leaves the old picture. */
export function replaceSpriteFrame(node: Node | null | undefined, path: string): void {
  const sprite = node?.getComponent(Sprite);
  if (sprite) sprite.picture = path;
}
