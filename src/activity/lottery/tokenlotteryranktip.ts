import { lottery } from '#activity/lottery/lottery';
import { NET_EVT } from '#data/events/eventdef';
import type { Arguments } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Ranked, rankinglist } from '#main/ranking/rankinglist';
import { serverName } from '#main/ranking/servername';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, LotteryPlace } from '#net/link/protocol';
import { playerOf } from '#ui/people/player';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/tokenlotteryranktip': tokenlotteryranktip;
  }
}

/** Who has the highest scores in a lottery, and what these places give. */
export class tokenlotteryranktip extends basetip {
  text_desc!: Label;
  ranking_lottery!: rankinglist;
  #lottery!: lottery;

  override receive(record: ActivityControlRecord): void {
    this.#lottery = new lottery(record);
    this.text_desc.text = text(400024, this.#lottery.leastScore);
    this.addEvt(NET_EVT.ACTIVITY_LOTTERY_RANK, this.#show);
    this.renew();
  }

  override renew(): void {
    Server.ActivityDraw.getRank(this.#lottery.record.activity);
  }

  #show({ myInfo, rankList }: Arguments<'ACTIVITY_LOTTERY_RANK'>[0]): void {
    const { leastScore, rankRewards } = this.#lottery;
    const ranked = (one: LotteryPlace): Ranked => {
      const rank = one.score < leastScore ? 0 : one.rank;
      const goods = rankRewards.findLast(({ first, last }) => first <= rank && rank <= last)?.goods ?? [];
      return { ...playerOf(one), rank, value: one.score, label: 204299, note: serverName(one.svrID), goods };
    };
    this.ranking_lottery.show(
      rankList.map(ranked).filter(({ rank }) => rank > 0),
      ranked(myInfo),
    );
  }
}
