import { recharge } from '#activity/goals/recharge';
import { rewardstip } from '#activity/offers/rewardstip';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import { dayOf, momentSeconds } from '#data/tools/calendar';
import { Server } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';
import { isRowOpen } from '#ui/rewards/rowgate';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/rechargeagaintip': rechargeagaintip;
  }
}

/** Recharges on several days. A row may pay several times: each time it asks for so much more a day. */
export class rechargeagaintip extends rewardstip {
  protected override readonly answers = [NET_EVT.ACTIVITY_CONTINUSOUS_RECHARGE_REWARD];

  protected override note(): string {
    const day = 1 + dayOf(ask.serverTime()) - dayOf(momentSeconds(this.activity.start_time));
    return text(205051, this.record.topup?.[day] ?? 0);
  }

  protected override entries(): Goal[] {
    const { topup = {}, received = {} } = this.record;
    const { activity } = this.activity;
    const amounts = Object.values<number>(topup).filter(Number.isFinite);
    return this.rows
      .filter((row) => isRowOpen(row, 'strict'))
      .map((row): Goal & { number: number } => {
        const times = received[row.day_num] ?? 0;
        const asked = row.Recharge_number * (times + 1);
        const taken = times >= row.number_of_times;
        const goods = goodsIn(row);
        const claim = (choice: number) => Server.ActivityDaily.takeTopupAccuSignInReward(activity, row.day_num, choice);
        return {
          number: row.number_1,
          lead: leaf('累计', row.day_num, '天'),
          title: text(205052, row.day_num, asked),
          progress: [taken ? row.day_num : amounts.filter((amount) => amount >= asked).length, row.day_num],
          goods,
          taken,
          claim: () => (row.optional === 1 ? tipsmanager.instance.showChooseTip(goods, claim) : claim(0)),
          ...recharge,
        };
      })
      .sort((a, b) => Number(a.taken) - Number(b.taken) || a.number - b.number);
  }
}
