import { listPage } from '#activity/hub/listpage';
import { moneysign } from '#activity/tracks/moneysign';
import { node, part } from '#engine/prefab';
import { bar, helpButton, nightText, paperText, smallGoldButton, smallJadeButton } from '#ui/blocks';
import { trackRow } from '#ui/rewards/trackrow';

/** How far the player is on the way to the next level, and what he can do about it. */
const head = () =>
  node(
    '',
    {},
    helpButton([-300, 0], 48),
    paperText('text_level', '', { at: [-140, 25], fontSize: 26, bold: true }),
    bar('bar_feat', 'gold', { at: [-140, -14], width: 250, height: 34 }),
    nightText('text_feat', '', { at: [-140, -14], size: [236, 30], fontSize: 22, bold: true }),
    smallJadeButton('btn_go', 208019, { at: [60, 0], width: 120 }),
    smallGoldButton('btn_lock', 203975, { at: [224, 0], width: 190 }),
  );

export default () => listPage('moneysign', part(moneysign), trackRow, head());
