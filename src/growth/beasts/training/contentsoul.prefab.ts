import { column, row } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { contentsoul } from '#growth/beasts/training/contentsoul';
import { changeRow } from '#ui/attributes/changerow';
import { colour, footButtons, largeGoldButton, largeJadeButton, nightText } from '#ui/blocks';
import { ELEMENTS, gatePoints } from '#ui/growth/growthpoint';
import { itemIcon } from '#ui/icons/itemicon';

export default () =>
  node(
    'contentsoul',
    { with: part(contentsoul) },
    node(
      'node_stage',
      {},
      sprite(
        '',
        'ui/pill/dark',
        { at: [0, 104], size: [200, 44] },
        nightText('txt_lv', '', { size: [180, 40], fontSize: 24, bold: true, color: colour.straw }),
      ),
      node('node_points', {}, ...gatePoints(ELEMENTS)),
    ),
    column('node_attr', { at: [0, -228] }, ...ELEMENTS.map(() => changeRow(''))),
    node(
      'node_step',
      {},
      row('node_stones', { at: [0, -430], spacingX: 26 }, ...ELEMENTS.map(() => itemIcon(''))),
      footButtons(
        'node_buttons',
        { at: [0, -560] },
        largeJadeButton('btn_upsoul', 410229),
        largeGoldButton('btn_onekey', 410230),
      ),
    ),
    label('node_max', 410227, { at: [0, -470], family: 'title', fontSize: 34, color: colour.cinnabar }),
  );
