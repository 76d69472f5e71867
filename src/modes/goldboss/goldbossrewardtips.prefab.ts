import { part } from '#engine/prefab';
import { placeRewards } from '#main/ranking/placerewards';
import { goldbossrewardtips } from '#modes/goldboss/goldbossrewardtips';
import { paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'goldbossrewardtips',
    part(goldbossrewardtips),
    { size: 'large', height: 1000, title: 422007 },
    paperText('', 411619, { at: [0, 424], fontSize: 24 }),
    placeRewards('rewards_places', { at: [0, -34], height: 870 }),
  );
