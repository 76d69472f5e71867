import { NET_EVT } from '#data/events/eventdef';
import { ownedrecord } from '#data/records/ownedrecord';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { Server } from '#net/link/csdefmanager';
import { claimed } from '#net/link/insist';
import type { GoldBossPlace, GoldBossRecord } from '#net/link/protocol';
import type { Goods } from '#ui/goods/goods';
import { goodsIn } from '#ui/rewards/columns';
import type { Tries } from '#ui/tries/tries';

/** How far the player got against the gold beast, and who got furthest. */
export class goldbossmanager {
  static readonly instance = new goldbossmanager();

  readonly #record = new ownedrecord(
    (): GoldBossRecord => ({ times: 0, buyTimes: 0, dailyLog: 0, maxLog: 0, rankList: {} }),
  );

  readonly tries: Tries = {
    left: () => {
      const { buyTimes, times } = this.#record.fields;
      const used = times + claimed('GoldBoss', 'challenge');
      return Math.max(0, setting('gold_challenge_free_time') + buyTimes - used);
    },
    most: () => setting('gold_challenge_free_time'),
    lack: 411640,
    sale: {
      left: () => setting('gold_challenge_buy_time') - this.#record.fields.buyTimes,
      cost: () => ({ itemId: setting('gold_challenge_buy_item'), need: setting('gold_challenge_buy_num') }),
      send: () => Server.GoldBoss.buyChallengeNum(),
      answer: NET_EVT.GOLD_BOSS_BUY_TIMES,
    },
  };

  setGoldDB(record: GoldBossRecord): void {
    this.#record.set(record);
  }

  // --- waves

  /** The best of all times and of today; 0: none. */
  get historyRecode(): number {
    return this.#record.fields.maxLog;
  }
  get todayRecode(): number {
    return this.#record.fields.dailyLog;
  }

  /** The number of a battle's first wave; the first battle of all begins at 1. */
  get startWave(): number {
    return clientdb.instance.getWaveCfgByLv(this.historyRecode || 1)?.startWave ?? 1;
  }

  /** What the daily battle pays for the best wave; before the first battle, for the first wave. */
  get rewards(): Goods[] {
    const row = clientdb.instance.getWaveCfgByLv(this.historyRecode || 1);
    return goodsIn(row, 'rewardItem#', 'num#');
  }

  // --- places

  /** Who is first, second or third. */
  placeOf(rank: number): GoldBossPlace | undefined {
    return Object.values(this.#record.fields.rankList).find((one) => one.rank === rank);
  }
}
