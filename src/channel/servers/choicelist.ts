import { scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { pxlistview } from '#ui/lists/pxlistview';
import { choicecell } from './choicecell';

/** A column of names to choose from. */
export function choiceList(name: string, size: readonly [number, number], place: Place): Node {
  const [width] = size;
  const cell = () =>
    node(
      'choice',
      { size: [width, 76], with: part(choicecell) },
      sprite(
        'btn_choice',
        'ui/row/dark',
        { size: [width, 70], with: part(Button) },
        label('text_choice', '', { size: [width - 20, 40], fontSize: 24 }),
      ),
    );
  return scroll(name, { ...place, size, as: pxlistview, cell });
}
