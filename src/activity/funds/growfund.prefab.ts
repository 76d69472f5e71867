import { growfund } from '#activity/funds/growfund';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { goldButton } from '#ui/blocks';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('growfund', part(growfund), progressRow, goldButton('btn_charge', '', { width: 360 }));
