/*
 * Builds a popup for choosing among items, with a hint, one line of cards and a confirm button.
 * The list gets `card` as a builder, so cards can be made as needed. In a card the chosen frame
 * lies over the ground but under the icon.
 */
import { button, scroll } from '#engine/build';
import { part, sprite } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { choosecell, choosetip } from '#ui/choosetip';
import { itemIcon } from '#ui/itemicon';
import { popup } from '#ui/popup';
import { pxlistview } from '#ui/pxlistview';

/** The icon tells about the object; the card around it chooses. */
const card = () =>
  button(
    'card',
    { size: [132, 196], with: part(choosecell) },
    sprite('img_ground', 'ui/row/light', { size: [132, 196] }),
    sprite('node_chosen', 'ui/row/chosen', { size: [132, 196] }, sprite('img_tick', 'ui/mark/tick', { at: [0, -70] })),
    itemIcon('icon_item', { at: [0, 38] }),
  );

/**
 * Four cards of 132 with gaps of 8 take 552 of the 560 width.
 */
export default () =>
  popup(
    'choosetip',
    part(choosetip),
    { size: 'medium', height: 430, title: 108008 },
    paperText('text_tip_1', 105045, { at: [0, 146], fontSize: 26 }),
    scroll('lv_item', { as: pxlistview, at: [0, 16], size: [560, 204], cell: card, spacing: 8 }),
    goldButton('btn_ok', 105044, { at: [0, -146] }),
  );
