import { listPage } from '#activity/hub/listpage';
import { activity601 } from '#activity/share/activity601';
import { part } from '#engine/prefab';
import { paperText } from '#ui/blocks';
import { progressRow } from '#ui/rewards/progressrow';

export default () =>
  listPage(
    'activity601',
    part(activity601),
    progressRow,
    paperText('text_share', '', { fontSize: 28, bold: true }),
    64,
  );
