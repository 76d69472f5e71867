import { node, part, sprite } from '#engine/prefab';
import { ownLeads } from '#modes/onlinebattle/leads';
import { teamCell } from '#modes/onlinebattle/onlinebattleteamcell';
import { onlinebattleteamtip } from '#modes/onlinebattle/onlinebattleteamtip';
import { paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'onlinebattleteamtip',
    part(onlinebattleteamtip),
    { size: 'large', height: 880, title: '三队布阵' },
    node('node_cells', {}, ...[294, 98, -98].map(teamCell)),
    sprite('', 'ui/panel/inner', { at: [0, -282], size: [628, 164] }),
    paperText('', '先手法器', { at: [-262, -286], size: [92, 30], fontSize: 22, bold: true }),
    ownLeads('leads_own', { at: [50, -286] }),
    paperText('', '拖动法器可互换；克制对方者，该场伤害提高一成', {
      at: [0, -392],
      size: [610, 30],
      fontSize: 21,
    }),
  );
