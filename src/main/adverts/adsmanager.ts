import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { onRoleEnd } from '#data/records/roleend';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import { type AdNetwork, adverts } from '#engine/platform/adverts';
import { wallTime } from '#engine/time/scheduler';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { AdsRecord } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';

/** Longest time for loading an advert, and for showing it, in seconds. */
const LOADING = 20;
const SHOWING = 180;

const NONE: AdsRecord = { ads: [], progress: { rewarded: [] } };
const db = clientdb.instance;
const tips = tipsmanager.instance;

/** Adverts with rewards: where they are offered, how many are left today, and the one that runs. */
export class adsmanager {
  static readonly instance = new adsmanager();

  /** An advert is loading or on the screen. */
  isAdsShowing = false;
  #record = NONE;
  /** When the player last took a reward without watching, by ad point. */
  readonly #skips = new Map<number, number>();

  constructor() {
    onRoleEnd(() => {
      this.#record = NONE;
      this.#skips.clear();
    });
  }

  setAdsDB(record: AdsRecord): void {
    this.#record = record;
  }

  /** Whether the channel has adverts; with a point: whether the player's level has reached it. */
  isOpenAds(point?: number): boolean {
    if (!sdkmanager.instance.getIsOpenAd()) return false;
    return !point || playerdata.instance.getLevel() >= (db.getAdRewardCfgByPoint(point)?.openLv ?? Infinity);
  }

  /** Adverts left today. */
  leftAt(point: number): number {
    const { num = 0 } = this.#record.ads.find(({ id }) => id === point) ?? {};
    return Math.max(0, (db.getAdRewardCfgByPoint(point)?.rewardNum ?? 0) - num);
  }

  /** Seconds until the next advert. */
  waitAt(point: number): number {
    const { rewardInterval = 0 } = db.getAdRewardCfgByPoint(point) ?? {};
    return Math.max(0, (this.#skips.get(point) ?? 0) + rewardInterval - ask.serverTime());
  }

  getAdsTotalTimes(): number {
    return this.#record.ads.reduce((sum, { num }) => sum + num, 0);
  }

  getADSProcessIsGet(boxId: number): boolean {
    return this.#record.progress.rewarded.includes(boxId);
  }

  /** Whether the daily reward or a box can be taken. */
  isRedPoint(): boolean {
    if (this.isDailyOpen) return true;
    const total = this.getAdsTotalTimes();
    return db.rows('adprogress').some(({ ID, progress }) => progress <= total && !this.getADSProcessIsGet(ID));
  }

  /** With the permanent privilege card the player gets the rewards without adverts. */
  get isSkipped(): boolean {
    return playerdata.instance.getVipDB().privilege?.remainDay === -1;
  }

  /** The daily goods of the privilege card. */
  get daily(): Required<Goods> {
    const [{ reward1: id, rewardNum1: count }] = db.rows('privilegepack');
    return { id, count };
  }
  get isDailyOpen(): boolean {
    const { rewardTime = 0 } = playerdata.instance.getVipDB().privilege ?? {};
    return this.isSkipped && this.daily.id > 0 && !commontool.instance.isToday(rewardTime);
  }

  /** Starts the advert of a point; the reward comes after it. False: impossible now, and the player was told why. */
  watch(point: number): boolean {
    const refusal = this.#refusal(point);
    if (refusal) {
      tips.refuse(text(refusal));
      return false;
    }
    if (this.isSkipped) {
      if (Server.AdReward.callSkip(point)) this.#skips.set(point, ask.serverTime());
    } else if (adverts.network) this.#play(point, adverts.network);
    else tips.showTip('prefab/ads/adsprivilegetips');
    return true;
  }

  #refusal(point: number): number {
    if (!this.leftAt(point)) return 430008;
    if (this.waitAt(point)) return 430007;
    return this.isAdsShowing ? 423017 : 0;
  }

  async #play(point: number, network: AdNetwork): Promise<void> {
    const placement = commondefine.AdCustomMap[`point_${point}`];
    this.isAdsShowing = true;
    try {
      const viewer = { userid: playerdata.instance.getRoleID(), userdata: '' };
      if (!network.isReady(placement)) await within(LOADING, network.load(placement, viewer));
      await within(SHOWING, network.show(placement));
    } catch (error) {
      console.warn(`advert ${placement}: ${error}`);
      tips.flyMsg('广告加载失败，请稍后再试');
    }
    this.isAdsShowing = false;
  }
}

/** Limits the waiting time: an ad network that never answers would block all further adverts. */
function within<T>(seconds: number, promise: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const stop = wallTime.after(seconds, () => reject('no answer'));
    promise.finally(stop).then(resolve, reject);
  });
}
