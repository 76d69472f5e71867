import { CLOTH } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { chancesOf } from '#shop/chests/chest';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

const IDS = [30600, 30704, 30803, 30902, 31001, 31101, 31200, 30503, 30601, 30702];

const opened = (drawType: number, ids: readonly number[]) => () =>
  tipsmanager.instance.showMarketDrawResultTip({
    data: { drawType, dropData: ids.map((objectID) => ({ objectID, objectCount: 1 })) },
  });
const chances = (drawType: number) => () =>
  tipsmanager.instance.showHelpTip(null, chancesOf(clientdb.instance.getMarketDrawCfgByLvAndDrawType(60, drawType)!));

export default {
  'prefab/market/layer_market_draw': () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.MARKET_MAIN_VIEW),
  'prefab/market/marketdrawshowtip': opened(3, IDS),
  'chests/one': opened(1, [CLOTH]),
  'chests/chances1': chances(1),
  'chests/chances3': chances(3),
} satisfies Samples;
