import { node, part, sprite } from '#engine/prefab';
import { ownLeads } from '#modes/onlinebattle/leads';
import { teamCell } from '#modes/onlinebattle/onlinebattleteamcell';
import { onlinebattleteamtip } from '#modes/onlinebattle/onlinebattleteamtip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'onlinebattleteamtip',
    part(onlinebattleteamtip),
    { size: 'large', height: 850, title: '三队布阵' },
    node('node_cells', {}, ...[286, 90, -106].map(teamCell)),
    sprite('', 'ui/panel/inner', { at: [0, -296], size: [628, 164] }),
    ownLeads('leads_own', { at: [50, -292] }),
  );
