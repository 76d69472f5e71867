import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

/** A row of small marks, centred; `lightMarks` sets how many of them show. */
export const marks = (name: string, count: number, size: number, place: Place = {}): Node =>
  row(
    name,
    place,
    ...Array.from({ length: count }, (_, i) => sprite(`img_${i + 1}`, 'ui/star/5', { size: [size, size] })),
  );

export function lightMarks(marks: Node, lit: number, picture?: string): void {
  marks.children.forEach((mark, i) => {
    mark.active = i < lit;
    if (picture) replaceSpriteFrame(mark, picture);
  });
}
