import { listpage } from '#activity/hub/listpage';
import { Server } from '#net/link/csdefmanager';
import type { LevelGiftRecord } from '#net/link/protocol';
import { goodsIn, missionText } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import type { Goal } from '#ui/rewards/progressrow';

/** Gifts for the role's levels; what was claimed stands last. */
export class activity17 extends listpage<{ number_1: number; type: number; level: number }, LevelGiftRecord> {
  protected override entries(): Goal[] {
    const { level: reached = 1, take = {} } = this.record;
    return this.rows
      .sort((a, b) => Number(a.level in take) - Number(b.level in take) || a.number_1 - b.number_1)
      .map(({ level, type, ...row }) => ({
        lead: leaf('等级', level),
        title: missionText(type, level),
        progress: [reached, level],
        goods: goodsIn(row, 'rewardID#', 'rewardNum#'),
        taken: level in take,
        claim: () => Server.ActivityDaily.takeRoleLevelGift(this.viewInfo.activity, level),
      }));
  }
}
