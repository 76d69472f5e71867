import { commondefine } from '#data/commondefine';
import { type AdNetwork, adverts } from '#engine/platform/adverts';
import { wallTime } from '#engine/time/scheduler';
import { dialogs } from '#net/link/dialogs';
import { insist } from '#net/link/insist';
import { configEnum } from '#startup/urlconfig';

const SECONDS_TO_LOAD = 1;

/** Shows a popup instead of adverts, which asks what the viewer has done. */
const network: AdNetwork = {
  isReady: () => false,
  load: () => new Promise((loaded) => wallTime.after(SECONDS_TO_LOAD, () => loaded())),
  show(placement) {
    const point = 1 + Object.values(commondefine.AdCustomMap).indexOf(placement);
    return new Promise((closed) => {
      const answer = (label: string, press: () => void) => ({
        label,
        press() {
          press();
          closed();
        },
      });
      dialogs.ask({
        title: '广告',
        text: '这里播放一段广告。',
        buttons: [answer('看完广告', () => insist('AdReward', 'callAfter', point, {})), answer('中途关闭', () => {})],
      });
    });
  },
};

/** Gives the development channel adverts: `/?play=lin&ads`. */
export function showAdverts(): void {
  configEnum.getGameConfig()!.isOpenAds = true;
  adverts.network = network;
}
