import { scroll } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { guildinfotip } from '#social/guild/guildinfotip';
import { guildMemberApplyCell } from '#social/guild/guildmemberapplycell';
import { guildmemberapplyview } from '#social/guild/guildmemberapplyview';
import { guildMemberCell } from '#social/guild/guildmembercell';
import { guildmemberview } from '#social/guild/guildmemberview';
import { guildNoteCell } from '#social/guild/guildnotecell';
import { guildnoteview } from '#social/guild/guildnoteview';
import { bar, emptyText, jadeButton, nightText, paperText, sheet, thinOutline } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import tablist from '#ui/views/c_uitablist.prefab';

const page = { active: false } as const;

export default () =>
  popup(
    'guildinfotip',
    part(guildinfotip),
    { size: 'large', height: 1040, title: 401014 },
    nested('tabs_pages', tablist, { at: [0, 436] }),
    node(
      'node_members',
      { ...page, with: part(guildmemberview) },
      sheet('', [648, 132], { at: [0, 318] }),
      sprite('img_symbol', '', { at: [-258, 318], size: [96, 96] }),
      paperText('text_name', '', { at: [-196, 350], anchor: [0, 0.5], fontSize: 30, bold: true }),
      paperText('text_level', '', { at: [306, 350], anchor: [1, 0.5], fontSize: 24, bold: true }),
      bar('bar_exp', 'jade', { at: [55, 316], width: 502, height: 24 }),
      nightText('text_1', '', { at: [55, 317], size: [480, 26], fontSize: 20, bold: true, outline: thinOutline }),
      paperText('text_num', '', { at: [-196, 282], anchor: [0, 0.5], fontSize: 22 }),
      paperText('text_2', '', { at: [306, 282], anchor: [1, 0.5], fontSize: 22 }),
      scroll('lv_cell', { as: pxlistview, cell: guildMemberCell, spacing: 8, at: [0, -130], size: [648, 740] }),
    ),
    node(
      'node_notes',
      { ...page, with: part(guildnoteview) },
      scroll('lv_cell', { as: pxlistview, cell: guildNoteCell, spacing: 8, at: [0, -56], size: [648, 888] }),
    ),
    node(
      'node_applications',
      { ...page, with: part(guildmemberapplyview) },
      scroll('lv_cell', { as: pxlistview, cell: guildMemberApplyCell, spacing: 8, at: [0, -8], size: [648, 790] }),
      emptyText('text_nobody', 116115, { active: false }),
      paperText('text_condition', '', { at: [-306, -456], anchor: [0, 0.5], fontSize: 24 }),
      jadeButton('btn_condition', 204003, { at: [206, -456], width: 200, active: false }),
    ),
  );
