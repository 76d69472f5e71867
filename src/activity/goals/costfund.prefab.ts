import { costfund } from '#activity/goals/costfund';
import { listPage } from '#activity/hub/listpage';
import { node, part } from '#engine/prefab';
import { bar, nightText, paperText } from '#ui/blocks';
import { progressRow } from '#ui/rewards/progressrow';

/** Between the countdown and the rows: how much has been spent. */
const spent = () =>
  node(
    'node_bar',
    {},
    paperText('', 204215, { at: [0, 24], fontSize: 24, bold: true }),
    bar('bar_spent', 'gold', { at: [0, -14], width: 560, height: 34 }),
    nightText('text_spent', '', { at: [0, -14], fontSize: 22, bold: true }),
  );

export default () => listPage('costfund', part(costfund), progressRow, spent());
