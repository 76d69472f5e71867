import { themedisstore } from '#activity/exchange/themedisstore';
import { listPage } from '#activity/hub/listpage';
import { part } from '#engine/prefab';
import { packRow } from '#ui/rewards/packrow';

export default () => listPage('themedisstore', part(themedisstore), packRow);
