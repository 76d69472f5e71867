import { listPage } from '#activity/hub/listpage';
import { themereward } from '#activity/themes/themereward';
import { part } from '#engine/prefab';
import { progressRow } from '#ui/rewards/progressrow';

export default () => listPage('themereward', part(themereward), progressRow);
