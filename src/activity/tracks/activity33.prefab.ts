import { listPage } from '#activity/hub/listpage';
import { activity33 } from '#activity/tracks/activity33';
import { node, part } from '#engine/prefab';
import { goldButton, jadeButton } from '#ui/blocks';
import { trackRow } from '#ui/rewards/trackrow';

const buttons = () =>
  node(
    '',
    {},
    jadeButton('btn_go', 203976, { at: [-160, 0], width: 280 }),
    goldButton('btn_lock', 203975, { at: [160, 0], width: 300 }),
  );

export default () => listPage('activity33', part(activity33), trackRow, buttons());
