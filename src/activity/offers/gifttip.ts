import { rewardstip } from '#activity/offers/rewardstip';
import { giftPack } from '#activity/packs/giftpack';
import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { node } from '#engine/prefab';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, GiftRecord } from '#net/link/protocol';
import { clock, clockTag } from '#ui/rewards/clock';
import { leadOf, present } from '#ui/rewards/leads';
import type { Pack } from '#ui/rewards/packrow';
import { shortTime } from '#ui/rewards/timeleft';

/** Seconds for which a gift is offered if its row has no `stayTimes`. */
const STAY = 7200;

type Gift = GiftRecord & { giftId: number };

const endOf = ({ giftId, time }: Gift): number =>
  time + (clientdb.instance.getGiftRewardByGiftPack(giftId)?.stayTimes || STAY);

/** A present with its own countdown. */
const until = leadOf((look, end: number, quality: number | undefined) => {
  const tag = clockTag('clock_gift', { at: [0, -56] });
  tag.getComponent(clock)!.show(() => shortTime(end));
  return node('', {}, present(quality)(look), tag);
});

/** Gift packs that can be bought for a while. The popup's own countdown is for the one that ends first. */
export abstract class gifttip extends rewardstip {
  /** Server time of the next question about a gift whose time is up; the pause doubles each time. */
  #next = 0;
  #pause = 1;
  #shown = 0;

  /** The gifts on offer by their rows in `giftPack`, the oldest first. */
  protected abstract gifts(): readonly Gift[];

  protected override readonly timeLeft = (_: ActivityControlRecord): string => {
    const ends = this.gifts().map(endOf);
    // One has run out.
    if (ends.length < this.#shown) this.redrawSoon();
    if (!ends.length) return '';
    const now = ask.serverTime();
    const left = Math.min(...ends) - now;
    if (left > 0) this.#pause = 1;
    else this.#askAnew();
    return `最早截止：${shortTime(now + Math.max(0, left))}`;
  };

  #askAnew(): void {
    const now = ask.serverTime();
    if (now < this.#next) return;
    Server.ActivityDaily.queryDailyDB();
    this.#next = now + this.#pause;
    this.#pause *= 2;
  }

  protected override entries(): Pack[] {
    const gifts = this.gifts();
    this.#shown = gifts.length;
    return gifts.flatMap((gift) => {
      const { giftId, num } = gift;
      const row = { number_1: giftId, giftId, buyCount: num };
      return giftPack(this.activity.activity, row).map((pack) => ({
        ...pack,
        lead: until(endOf(gift), clientdb.instance.getGiftRewardByGiftPack(giftId)?.type),
        note: text(203997, num),
      }));
    });
  }
}
