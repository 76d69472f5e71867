import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { guildcreatetip } from '#social/guild/guildcreatetip';
import { pictures } from '#social/guild/pictures';
import { entryField, goldButton, jadeButton, paperText, smallJadeButton } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const badge = (symbol: 1 | 2 | 3): Node =>
  sprite(
    `btn_symbol_${symbol}`,
    pictures[`badge${symbol}`],
    { at: [(symbol - 2) * 150, 72], size: [112, 112], with: part(Button) },
    sprite('chosen', 'ui/mark/tick', { at: [42, -38], active: false }),
  );

export default () =>
  popup(
    'guildcreatetip',
    part(guildcreatetip),
    { size: 'medium', height: 660, title: 116158 },
    entryField('input_name', { at: [0, 228], size: [480, 78], placeholder: '点击输入仙盟名称', maxLength: 18 }),
    paperText('', 116160, { at: [0, 158], fontSize: 24 }),
    badge(1),
    badge(2),
    badge(3),
    paperText('', 204003, { at: [-250, -40], anchor: [0, 0.5], fontSize: 24 }),
    paperText('text_condition', 204004, { at: [-140, -40], anchor: [0, 0.5], fontSize: 24, bold: true }),
    smallJadeButton('btn_condition', 200154, { at: [190, -40], width: 120 }),
    row(
      '',
      { at: [0, -128], spacingX: 8 },
      paperText('', 116161, { fontSize: 26 }),
      sprite('img_diamond', '', { size: [44, 44] }),
      paperText('text_cost', '', { fontSize: 30, bold: true }),
    ),
    jadeButton('btn_cancel', 116162, { at: [-130, -234], width: 210 }),
    goldButton('btn_create', 116163, { at: [130, -234], width: 210 }),
  );
