import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** Pages are shown inside their view. */
const market = () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.MARKET_MAIN_VIEW);

export default {
  'prefab/market/layer_market_activity': market,
  'prefab/market/layer_market_gold': market,
  'prefab/market/layer_market_shop': market,
  'prefab/market/layer_market_way': market,
  'prefab/market/layer_market_recharge': market,
  'prefab/market/marketdiamondtip': () => tipsmanager.instance.showBuyDiamondTip(),
  'prefab/market/marketgoldtip': () => tipsmanager.instance.showBuyGoldTip(),
} satisfies Samples;
