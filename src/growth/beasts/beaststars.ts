import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

export const beastStars = (name: string, size: number, place: Place = {}): Node =>
  row(name, place, ...Array.from({ length: 5 }, () => sprite('', 'ui/star/off', { size: [size, size] })));

export function showStar(stars: Node, star: number): void {
  stars.children.forEach((one, i) => {
    replaceSpriteFrame(one, i < star ? 'ui/star/5' : 'ui/star/off');
  });
}
