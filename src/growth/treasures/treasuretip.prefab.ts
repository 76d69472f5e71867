import { node, part } from '#engine/prefab';
import { treasuretip } from '#growth/treasures/treasuretip';
import { colour, goldButton, paperText, paperTitle } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const gives = (name: string, y: number) =>
  paperText(name, '', { at: [0, y], size: [560, 36], fontSize: 26, bold: true, color: colour.green });

export default () =>
  popup(
    'treasuretip',
    part(treasuretip),
    { size: 'large', height: 780 },
    itemIcon('icon_treasure', { at: [-230, 276] }),
    paperText('text_desc', '', {
      at: [-160, 276],
      anchor: [0, 0.5],
      size: [440, 90],
      fontSize: 26,
      lineHeight: 36,
      overflow: 'wrap',
    }),
    paperTitle('text_title_1', 101325, { at: [0, 190] }),
    paperText('text_all', '适用武将：全部武将', { at: [0, 148], fontSize: 22 }),
    gives('text_base', 110),
    paperTitle('text_title_2', 204318, { at: [0, 54] }),
    paperText('text_hero', '', { at: [0, 12], size: [560, 30], fontSize: 22 }),
    gives('text_only', -26),
    node('node_cost', {}, paperTitle('text_cost', '', { at: [0, -92] }), costList('costs_step', { at: [0, -164] })),
    goldButton('btn_active', 101128, { at: [0, -288], width: 260 }),
    goldButton('btn_upgrade', 101141, { at: [0, -288], width: 260 }),
    paperText('text_max', '', { at: [0, -288], fontSize: 24, color: 0x766244 }),
  );
