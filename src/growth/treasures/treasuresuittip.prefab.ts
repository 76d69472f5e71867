import { column, row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { treasuresuittip } from '#growth/treasures/treasuresuittip';
import { colour, paperText, paperTitle } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { marks } from '#ui/nodes/marks';
import { popup } from '#ui/popups/popup';

const state = (name: string, text: number, color: number) =>
  sprite(
    name,
    'ui/pill/paper',
    { at: [216, 0], size: [124, 40] },
    paperText('', text, { fontSize: 22, bold: true, color }),
  );

const tier = () =>
  node(
    '',
    { size: [600, 76] },
    sprite('', 'ui/row/light', { size: [600, 70] }),
    marks('node_stars', 5, 26, { at: [-280, 0], anchor: [0, 0.5] }),
    paperText('text_attr', '', { at: [0, 0], size: [270, 34], fontSize: 24, bold: true }),
    state('img_active_yes', 411717, colour.green),
    state('img_active_no', 411719, 0x766244),
  );

const member = () => itemIcon('');

export default () =>
  popup(
    'treasuresuittip',
    part(treasuresuittip),
    { size: 'large', height: 800 },
    paperTitle('text_title_1', 205039, { at: [0, 320] }),
    paperText('text_desc', '', { at: [0, 268], size: [580, 40], fontSize: 24 }),
    row('node_icons', { at: [0, 180], spacingX: 44 }, member(), member(), member(), member()),
    paperTitle('text_title_2', 205038, { at: [0, 56] }),
    paperText('text_cur', 205037, { at: [-30, 8], anchor: [1, 0.5], fontSize: 24 }),
    row('node_stars', { at: [-10, 8], anchor: [0, 0.5] }, ...Array.from({ length: 5 }, () => star())),
    column('node_tiers', { at: [0, -154], size: [600, 0], spacingY: 8 }, tier(), tier(), tier()),
  );

const star = () => sprite('', 'ui/star/off', { size: [32, 32] });
