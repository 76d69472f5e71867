import { listpage } from '#activity/hub/listpage';
import { NET_EVT } from '#data/events/eventdef';
import { Server } from '#net/link/csdefmanager';
import { goBy, goodsIn, missionText } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

/** Gifts for each day on which the player comes; those that were taken stand first. */
export class activity2 extends listpage {
  override readonly answers = [NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT];

  protected override entries(): Goal[] {
    const { day = 0, take = [] } = this.record;
    const taken = ({ number }: { number: number }) => take.includes(number);
    const rows = this.rows.sort((a, b) => Number(taken(b)) - Number(taken(a)) || a.number - b.number);
    return rows.map((row) => ({
      lead: leaf('登录', row.number, '天'),
      title: missionText(row.type, row.number),
      progress: [day, row.number],
      goods: goodsIn(row),
      taken: taken(row),
      claim: () => Server.ActivityDaily.takeLoginGift(this.viewInfo.activity, row.number),
      go: goBy(row.jump),
    }));
  }
}
