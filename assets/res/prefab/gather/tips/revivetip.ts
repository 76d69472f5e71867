/*
 * Builds the revive popup, where the player either gives up or pays to go on. The countdown text
 * is a child of the disc, so the two move together.
 */
import { revivetip } from '#battle/result/revivetip';
import { part, sprite } from '#engine/prefab';
import { jadeButton, nightText, paperText } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';

/**
 * The buttons differ in width, yet keep a gap: one ends at x -31, the other starts at 21.
 */
export default () =>
  popup(
    'revivetip',
    part(revivetip),
    { size: 'medium', height: 420, title: '是否复活' },
    sprite(
      '',
      'ui/disc/6',
      { at: [0, 84], size: [124, 124] },
      nightText('text_time', '', { fontSize: 56, bold: true }),
    ),
    paperText('text_revivenum', '', { at: [0, -14], fontSize: 26 }),
    jadeButton('btn_1', '放弃复活', { at: [-146, -120], width: 230 }),
    pricedButton('btn_2', '复活', 'gold', 'price_revive', { at: [146, -120], width: 250 }),
  );
