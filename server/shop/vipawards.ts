import { commondefine } from '#data/commondefine';
import { DIAMOND } from '#data/goods';
import { weekOf } from '#data/tools/calendar';
import type { ActivityDailyRecord } from '#net/link/protocol';
import { Progress } from '#server/base/progress';
import type { Goods, Role } from '#server/base/role';
import { demand, price, rowOf } from '#server/base/rules';
import { vipRights } from '#server/player/vip';

const { VIP_DAILY_OPEN } = commondefine;
const rewardOf = (vipLv: number) => rowOf('vipreward', { vipLv }, 'common_game_praram');

/** The award of each day, and the packs of each week by their VIP levels. */
export const vipAwards = new Progress<NonNullable<ActivityDailyRecord['actVipDB']>>(
  () => ({ vipDaily: VIP_DAILY_OPEN, vipWeekly: [], vipDailyTime: 0, vipWeeklyTime: 0 }),
  (role, actVipDB) => role.push('ActivityDaily', 'onUpdateDailyDB', { actVipDB }),
);

export function renewAwards(role: Role): void {
  const isNewWeek = weekOf(vipAwards.of(role).vipWeeklyTime) < weekOf(role.world.now());
  const vipDaily = vipRights(role).lv ? VIP_DAILY_OPEN : 0;
  vipAwards.change(role, { vipDaily, ...(isNewWeek && { vipWeekly: [] }) });
}

/** A role that rises from VIP level 0 can take an award on the same day. */
export function openAward(role: Role): void {
  if (vipRights(role).lv && !vipAwards.of(role).vipDaily) vipAwards.change(role, { vipDaily: VIP_DAILY_OPEN });
}

/** The award of VIP level 0 isn't taken: it comes with the day's supplies. */
export const sentAward = (role: Role): Goods[] => (vipRights(role).lv ? [] : price(rewardOf(0), 'reward#', 'num#'));

export function takeDailyAward(role: Role) {
  demand(vipAwards.of(role).vipDaily === VIP_DAILY_OPEN, 'activity_vip_award_dup');
  const { lv } = vipRights(role);
  vipAwards.change(role, { vipDaily: lv, vipDailyTime: role.world.now() });
  return { dropData: role.give(price(rewardOf(lv), 'reward#', 'num#')) };
}

export function buyWeeklyPack(role: Role, level: number) {
  const { vipWeekly } = vipAwards.of(role);
  const row = rewardOf(level);
  demand(level <= vipRights(role).lv, 'activity_vip_buy_level');
  demand(!vipWeekly.includes(level), 'activity_vip_buy_dup');
  role.pay([[DIAMOND, row.packRealPrice]], 'activity_vip_buy_diamond');
  vipAwards.change(role, { vipWeekly: [...vipWeekly, level], vipWeeklyTime: role.world.now() });
  return { dropData: role.give(price(row, 'packReward#', 'packNum#')) };
}
