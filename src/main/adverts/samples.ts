import { loadsSettled } from '#engine/bundle';
import { configEnum } from '#startup/urlconfig';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

/** As on a channel with adverts. */
const offered = (open: () => void) => async () => {
  const channel = configEnum.getGameConfig()!;
  const { isOpenAds } = channel;
  channel.isOpenAds = true;
  open();
  await loadsSettled();
  channel.isOpenAds = isOpenAds;
};

export default {
  'prefab/ads/adsview': offered(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ADREWARD)),
  'prefab/tips/adrewardpreviewtip': offered(() => tipsmanager.instance.showTip('prefab/tips/adrewardpreviewtip')),
} satisfies Samples;
