import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { guildApplyCell } from '#social/guild/guildapplycell';
import { guildapplyview } from '#social/guild/guildapplyview';
import { emptyText, entryField, goldButton, jadeButton, smallJadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'guildapplyview',
    part(guildapplyview),
    { size: 'large', height: 1000, title: 116001 },
    entryField('input_name', { at: [-82, 412], size: [470, 72], placeholder: '点击输入仙盟名称', maxLength: 18 }),
    smallJadeButton('btn_search', 116117, { at: [236, 412], width: 150 }),
    scroll('lv_guilds', { as: pxlistview, cell: guildApplyCell, spacing: 8, at: [0, -16], size: [648, 740] }),
    node(
      'node_found',
      { at: [0, 280], active: false },
      guildApplyCell(),
      jadeButton('btn_back', 104037, { at: [0, -130], width: 180 }),
    ),
    emptyText('text_nobody', '暂时没有可以加入的仙盟', { active: false }),
    goldButton('btn_create', 116158, { at: [0, -438], width: 240 }),
  );
