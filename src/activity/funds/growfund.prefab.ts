import { growfund } from '#activity/funds/growfund';
import { listPage } from '#activity/hub/listpage';
import { node, part } from '#engine/prefab';
import { goldButton, paperText } from '#ui/blocks';
import { progressRow } from '#ui/rewards/progressrow';

const offer = () =>
  node(
    'node_offer',
    {},
    goldButton('btn_charge', '', { at: [-100, 0], width: 360 }),
    paperText('text_price', '', { at: [190, 18], fontSize: 28, bold: true }),
    paperText('text_original', '', { at: [190, -18], fontSize: 22, color: 0x8a7350 }),
  );

const bought = () => paperText('text_bought', 120013, { fontSize: 30, bold: true, color: 0x8a7350 });

export default () => listPage('growfund', part(growfund), progressRow, node('', {}, offer(), bought()));
