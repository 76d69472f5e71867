import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import { donatenode, guilddonatetip } from '#social/guild/guilddonatetip';
import { goldButton, paperText, paperTitle } from '#ui/blocks';
import { progressBoxes } from '#ui/boxes/progressboxes';
import { popup } from '#ui/popups/popup';

const WAYS = ['incense', 'candle-flame', 'lantern-flame'];

/** One way to give. */
const way = (level: number): Node =>
  sprite(
    `node_way_${level}`,
    'ui/row/light',
    { at: [(level - 2) * 214, 100], size: [206, 470], with: part(donatenode) },
    paperText('text_name', '', { at: [0, 196], size: [190, 44], family: 'title', fontSize: 32 }),
    sprite('', `figure/${WAYS[level - 1]}@gold`, { at: [0, 108], size: [110, 110] }),
    paperText('text_1', '', { at: [0, 26], size: [190, 30], fontSize: 21 }),
    paperText('text_2', '', { at: [0, -12], size: [190, 30], fontSize: 21 }),
    paperText('text_3', '', { at: [0, -50], size: [190, 30], fontSize: 21 }),
    sprite('img_item', '', { at: [-48, -104], size: [44, 44] }),
    paperText('text_cost', '', { at: [-18, -104], anchor: [0, 0.5], fontSize: 27, bold: true }),
    goldButton('btn_ok', 401019, { at: [0, -178], width: 170 }),
  );

export default () =>
  popup(
    'guilddonatetip',
    part(guilddonatetip),
    { size: 'large', height: 960, title: 401015 },
    paperTitle('', 401018, { at: [0, 386] }),
    way(1),
    way(2),
    way(3),
    paperText('text_progress', '', { at: [-310, -172], anchor: [0, 0.5], fontSize: 24, bold: true }),
    paperText('text_chargenum', '', { at: [310, -172], anchor: [1, 0.5], fontSize: 22 }),
    node('', { at: [-34, -280] }, progressBoxes('boxes_sign', 4, 540)),
    paperText('text_mydonate', '', { at: [0, -414], fontSize: 26, bold: true }),
  );
