import { row } from '#engine/build';
import { Layout } from '#engine/layout/layout';
import { label, nested, node, part, richtext, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { colour } from '#ui/blocks';
import skillicon from '#ui/icons/kinds/c_skillicon.prefab';
import { skillmsg } from '#ui/icons/kinds/skillmsg';

const words = { anchor: [0, 0.5] } as const;

export default () =>
  node(
    'skillmsg',
    { with: part(skillmsg) },
    sprite(
      'node_panel',
      'ui/tip/dark',
      {
        size: [360, 100],
        anchor: [0.5, 0],
        with: [new Control(), part(Layout, { type: 'column', resize: 'container', top: 16, bottom: 20, spacingY: 10 })],
      },
      node(
        'node_top',
        { size: [328, 100] },
        nested('node_icon', skillicon, { at: [-112, 0] }),
        label('text_name', '', {
          ...words,
          at: [-50, 18],
          size: [200, 36],
          fontSize: 26,
          bold: true,
          color: colour.straw,
        }),
        label('text_type', '', { ...words, at: [-50, -20], size: [200, 28], fontSize: 20, color: colour.cream }),
      ),
      row('node_condition', { size: [0, 32], spacingX: 4 }),
      richtext('text_desc', '', { size: [320, 0], overflow: 'wrap', fontSize: 20, align: 'left', color: colour.cream }),
    ),
  );
