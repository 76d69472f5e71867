import { DIAMOND, GOLD, PAID_DIAMOND } from '#data/goods';
import { button, grid } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { top } from '#main/scene/top';
import { bar, barEnd, colour, darkOutline, heading, nightText } from '#ui/blocks';
import faceicon from '#ui/icons/c_faceicon.prefab';

const pill = (name: string, icon: string, grows = false) =>
  button(
    name,
    { size: [146, 60] },
    sprite('', 'ui/pill/dark', { size: [146, 42] }),
    sprite('img_item', icon, { at: [-50, 0], size: [42, 42] }),
    label('text_item', '', {
      at: [grows ? 10 : 20, 1],
      size: [grows ? 74 : 92, 30],
      fontSize: 23,
      bold: true,
      color: colour.cream,
    }),
    sprite('', 'ui/mark/plus', { at: [60, 0], size: [26, 26], active: grows }),
  );

const hero = () =>
  node(
    'node_hero',
    { size: [410, 150], anchor: [0, 1], with: part(Widget, { left: 0, top: 0 }) },
    nested('node_face', faceicon, { at: [66, -62] }),
    nightText('text_name', '', {
      at: [132, -34],
      anchor: [0, 0.5],
      widest: 270,
      fontSize: 26,
      bold: true,
    }),
    nightText('text_lv', '', {
      at: [132, -67],
      anchor: [0, 0.5],
      bold: true,
      color: colour.straw,
    }),
    bar(
      'bar_exp',
      'jade',
      { at: [309, -67], width: 190, height: 26 },
      label('text_exp', '', { size: [176, 26], fontSize: 20, bold: true, outline: darkOutline }),
    ),
    heading('', 101033, { at: [132, -102], anchor: [0, 0.5], fontSize: 28, color: colour.straw }),
    // Not in a row: a row would place the floating gain beside it, over the currencies.
    heading('text_power', '', { at: [196, -102], anchor: [0, 0.5], fontSize: 34, color: colour.straw }),
    button(
      'btn_vip',
      { at: [66, -118], size: [108, 48] },
      sprite('', 'ui/tag/5', { size: [100, 34] }),
      label('text_vip', '', { size: [90, 28], fontSize: 20, bold: true, color: colour.cream }),
    ),
  );

export default () =>
  sprite(
    'node_top',
    'ui/bar/top',
    { size: [720, 150], with: [part(top), part(Widget, { to: 'screen', left: 0, right: 0, top: 0 })] },
    barEnd('top', 75),
    hero(),
    grid(
      'node_item',
      {
        size: [454, 120],
        anchor: [1, 1],
        count: 2,
        spacingX: 8,
        alignX: 'end',
        with: part(Widget, { right: 8, top: 7 }),
      },
      pill(`item_${GOLD}`, 'icon/item/two-coins@gold'),
      pill(`item_${DIAMOND}`, 'icon/item/crystal-cluster@blue'),
      pill(`item_${PAID_DIAMOND}`, 'icon/item/cut-diamond@purple'),
      pill('node_hp', 'icon/item/power-lightning@green', true),
    ),
  );
