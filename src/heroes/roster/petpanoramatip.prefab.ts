import { grid } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { campFilter } from '#heroes/roster/campfilter';
import { PICTURE, petpanoramatip } from '#heroes/roster/petpanoramatip';
import { colour, helpButton, jadeButton, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const attribute = (i: number) =>
  sprite(
    `img_attr_${i}`,
    'ui/row/light',
    { size: [300, 48] },
    paperText('text_title', '', { at: [-134, 0], anchor: [0, 0.5], fontSize: 24 }),
    paperText('text_value', '', { at: [134, 0], anchor: [1, 0.5], fontSize: 24, bold: true, color: colour.green }),
  );

export default () =>
  popup(
    'petpanoramatip',
    part(petpanoramatip),
    { size: 'large', height: 880, title: 206000 },
    sprite('img_ground', '', { at: [0, 176], size: PICTURE }),
    node('node_pet', { at: [0, 176] }),
    campFilter('camps_pieces', [-300, -78], 1),
    paperText('text_count', '', { at: [296, -62], anchor: [1, 0.5], fontSize: 24, bold: true }),
    paperText('text_lv', '', { at: [296, -94], anchor: [1, 0.5], fontSize: 24 }),
    grid(
      'node_attributes',
      { at: [0, -130], anchor: [0.5, 1], size: [612, 0], count: 2, spacingX: 12, spacingY: 10 },
      ...[1, 2, 3, 4].map(attribute),
    ),
    paperText('text_noattr', 206003, { at: [0, -182], fontSize: 26 }),
    paperText('text_tip', 206004, { at: [0, -268], fontSize: 22 }),
    jadeButton('btn_attr', '全部加成', { at: [0, -350] }),
    helpButton([-290, 398], 48),
  );
