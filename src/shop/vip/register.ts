import { commondefine } from '#data/commondefine';
import { playerdata } from '#main/player/playerdata';
import { vipmanager } from '#shop/vip/vipmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

/** Its tab in the recharge screen. */
const TAB = 2;

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.RECHARGE, ({ page }) => {
  const awards = vipmanager.instance.awards();
  if ((page && page !== TAB) || !awards) return false;
  const level = playerdata.instance.getMyVipLevel();
  return awards.vipDaily === commondefine.VIP_DAILY_OPEN || !awards.vipWeekly.some((bought) => bought <= level);
});
