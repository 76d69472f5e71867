import { node, part, sprite } from '#engine/prefab';
import { columnHeight, gearColumn } from '#modes/teamsetup/gearcolumn';
import { setteaminfotip } from '#modes/teamsetup/setteaminfotip';
import { soulPlace } from '#modes/teamsetup/soulplace';
import { goldButton, paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { popup } from '#ui/popups/popup';

const places = [0, 1, 2, 3, 4, 5].map((i) => 103 * (i - 2.5));
const [PIECES, GEMS] = [4, 2].map(columnHeight);
const ground = (name: string, y: number, height: number) =>
  sprite(name, 'ui/row/chosen', { at: [0, y], size: [640, height + 16], active: false });

export default () =>
  popup(
    'setteaminfotip',
    part(setteaminfotip),
    { size: 'large', height: 970, title: 204123 },
    paperText('text_num', '', { at: [-300, 416], anchor: [0, 0.5], fontSize: 28, bold: true }),
    paperText('text_power', '', { at: [300, 416], anchor: [1, 0.5], fontSize: 25, bold: true }),
    node(
      'node_peticons',
      { at: [0, 336] },
      ...places.map((x, i) => itemIcon(`icon_${i + 1}`, { at: [x, 0], scale: 0.94 })),
    ),
    ground('img_equips', 106, PIECES),
    ground('img_holys', -172, GEMS),
    node('node_artifacts', { at: [0, -322] }, ...places.map(soulPlace)),
    node('node_holys', { at: [0, -172] }, ...places.map((x) => gearColumn(x, 2))),
    node('node_equips', { at: [0, 106] }, ...places.map((x) => gearColumn(x, 4))),
    paperText('text_desc', 204357, { at: [-110, -416], size: [360, 32], fontSize: 22 }),
    goldButton('btn_save', 116181, { at: [200, -418], width: 190 }),
  );
