import { choiceList } from '#channel/servers/choicelist';
import { servercell } from '#channel/servers/servercell';
import { serverlist } from '#channel/servers/serverlist';
import { scroll } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { paperText, tag } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

const server = () =>
  node(
    'server',
    { size: [420, 88], with: part(servercell) },
    sprite(
      'btn_server',
      'ui/row/light',
      { size: [416, 82], with: part(Button) },
      tag('node_state', 2, '', { at: [-166, 0] }),
      paperText('text_sername', '', { at: [16, 0], size: [280, 40], align: 'left', fontSize: 26 }),
      sprite('img_role', 'icon/login/person@brown', { at: [122, 0], size: [30, 30] }),
      paperText('text_userName', '', { at: [170, 0], size: [60, 30], fontSize: 22 }),
      tag('node_new', 7, '新', { at: [184, 26], size: [44, 30] }),
    ),
  );

export default () =>
  popup(
    'serverlist',
    part(serverlist),
    { size: 'large', height: 820, title: '选择服务器' },
    choiceList('lv_title_content', [178, 690], { at: [-222, -12] }),
    paperText('text_none', '这里还没有服务器', { at: [92, 290] }),
    scroll('lv_item_content', { at: [92, -12], size: [424, 690], as: pxlistview, cell: server }),
  );
