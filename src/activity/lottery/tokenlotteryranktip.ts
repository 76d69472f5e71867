import { lottery } from '#activity/lottery/lottery';
import { tokenlotteryrankcell } from '#activity/lottery/tokenlotteryrankcell';
import { NET_EVT } from '#data/events/eventdef';
import type { Arguments } from '#data/events/eventmanager';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord, LotteryPlace } from '#net/link/protocol';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/tokenlotteryranktip': tokenlotteryranktip;
  }
}

/** Who has the highest scores in a lottery, and what these places give. */
export class tokenlotteryranktip extends basetip {
  lv_content!: pxlistview;
  node_nothing!: Node;
  text_desc!: Label;
  node_own!: Node;
  #lottery!: lottery;

  override receive(record: ActivityControlRecord): void {
    this.#lottery = new lottery(record);
    this.text_desc.text = text(400024, this.#lottery.leastScore);
    this.addEvt(NET_EVT.ACTIVITY_LOTTERY_RANK, this.#show);
    Server.ActivityDraw.getRank(record.activity);
  }

  #show({ myInfo, rankList }: Arguments<'ACTIVITY_LOTTERY_RANK'>[0]): void {
    const { leastScore, rankRewards } = this.#lottery;
    const placed = (one: LotteryPlace) => (one.score < leastScore ? { ...one, rank: 0 } : one);
    const fill = (cell: tokenlotteryrankcell, one: LotteryPlace) =>
      cell.setData(one, rankRewards.findLast(({ first, last }) => first <= one.rank && one.rank <= last)?.goods ?? []);
    const shown = rankList.map(placed).filter(({ rank }) => rank > 0);
    this.lv_content.show(shown, tokenlotteryrankcell, fill);
    this.node_nothing.active = !shown.length;
    this.node_own.active = true;
    fill(this.node_own.getComponent(tokenlotteryrankcell)!, placed(myInfo));
  }
}
