import { listpage } from '#activity/hub/listpage';
import { Server } from '#net/link/csdefmanager';
import type { LoginRecord } from '#net/link/protocol';
import { goBy, goodsIn, missionText } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

/** Gifts for each day on which the player comes; those that were taken stand first. */
export class activity2 extends listpage<{ number: number; type: number; jump: number }, LoginRecord> {
  protected override entries(): Goal[] {
    const { day = 0, take = [] } = this.record;
    const gifts = this.rows.map(
      ({ number, type, jump, ...row }): Goal => ({
        lead: leaf('登录', number, '天'),
        title: missionText(type, number),
        progress: [day, number],
        goods: goodsIn(row),
        taken: take.includes(number),
        claim: () => Server.ActivityDaily.takeLoginGift(this.viewInfo.activity, number),
        go: goBy(jump),
      }),
    );
    return gifts.sort((a, b) => Number(b.taken) - Number(a.taken) || a.progress[1] - b.progress[1]);
  }
}
