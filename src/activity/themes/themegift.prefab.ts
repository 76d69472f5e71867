import { listPage } from '#activity/hub/listpage';
import { themegift } from '#activity/themes/themegift';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => listPage('themegift', part(themegift), packRow);
