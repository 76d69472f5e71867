import { label, node, part, richtext, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { guideentitytalk } from '#main/guide/guideentitytalk';
import { colour, wholeScreen } from '#ui/blocks';

export default () =>
  sprite(
    'guideEntity',
    'ui/mask/dim',
    {
      size: [1, 1],
      with: [part(Button, { zoom: 1 }), wholeScreen(), part(guideentitytalk)],
    },
    node('node_pet', { at: [0, -70], scale: 0.7 }),
    sprite('', 'ui/panel/large', { at: [0, -360], size: [690, 250] }),
    sprite(
      'node_name',
      'ui/title/ribbon',
      { at: [0, -244], size: [240, 76] },
      label('text_name', '', { at: [0, 2], size: [170, 40], family: 'title', fontSize: 32, color: colour.cream }),
    ),
    richtext('rich_content', '', {
      at: [0, -366],
      size: [580, 0],
      overflow: 'wrap',
      fontSize: 30,
      color: colour.brown,
    }),
    sprite('img_arrow', 'ui/arrow/down', { at: [290, -428], size: [34, 34] }),
  );
