import { listPage } from '#activity/hub/listpage';
import { activity320 } from '#activity/tracks/activity320';
import { part } from '#engine/prefab';
import { goldButton } from '#ui/blocks';
import { trackRow } from '#ui/rewards/trackrow';

export default () =>
  listPage('activity320', part(activity320), trackRow, goldButton('btn_lock', 203975, { width: 360 }));
