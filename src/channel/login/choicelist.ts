import { scroll } from '#engine/build';
import { Button } from '#engine/button';
import type { Node } from '#engine/node';
import { label, node, type Place, part, sprite } from '#engine/prefab';
import { pxlistview } from '#ui/pxlistview';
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
