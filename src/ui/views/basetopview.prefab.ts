import { row } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { barEnd, colour, iconButton } from '#ui/blocks';
import { basetopview } from '#ui/views/basetopview';

const counter = (name: string) =>
  sprite(
    name,
    'ui/pill/dark',
    { size: [130, 42], active: false, with: part(Button) },
    sprite('img', 'icon/two-coins', { at: [-47, 0], size: [36, 36] }),
    label('number', '0', { at: [6, 0], size: [72, 30], fontSize: 22, color: colour.cream }),
    sprite('img_more', 'ui/mark/plus', { at: [53, 0], size: [22, 22] }),
  );

export default () =>
  node(
    'basetopview',
    { size: [720, 112], anchor: [0.5, 1], with: [part(basetopview), part(Widget, { to: 'screen', top: 0 })] },
    sprite('img_bg', 'ui/bar/top', {
      anchor: [0.5, 1],
      size: [720, 112],
      with: part(Widget, { to: 'screen', left: 0, right: 0, top: 0 }),
    }),
    barEnd('top'),
    iconButton('btn_return', 'ui/button/back', { at: [-308, -56] }),
    label('text_title', '', {
      at: [-258, -56],
      anchor: [0, 0.5],
      size: [150, 44],
      family: 'title',
      fontSize: 34,
      color: colour.straw,
    }),
    iconButton(
      'btn_help',
      'ui/pill/dark',
      { at: [0, -56], size: [42, 42], active: false },
      label('text', '?', { fontSize: 26, bold: true, color: colour.straw }),
    ),
    row(
      'node_items',
      { at: [146, -56], size: [400, 42], resize: 'none', alignX: 'end', spacingX: 5 },
      counter('node_item_1'),
      counter('node_item_2'),
      counter('node_item_3'),
    ),
  );
