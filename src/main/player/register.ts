import { reported } from '#channel/reported';
import { velmora_wx } from '#channel/velmora_wx';
import { ask, type RoleVo } from '#data/ask';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const player = playerdata.instance;

reported.role = () => {
  const { registerTime = 0 } = player.getRoleVo();
  const [roleID, name, level] = [player.getRoleID(), player.getRoleName(), player.getLevel()];
  return { roleID, name, level, vipLevel: player.getMyVipLevel(), diamonds: player.getDiamond(), registerTime };
};
velmora_wx.settle = (order) => void player.queryOrderID(order);
ask.roleID = () => player.getRoleID();
ask.roleVo = () => {
  const role = player.getRoleVo();
  return role.roleID ? (role as RoleVo) : null;
};
ask.vipLevel = () => player.getMyVipLevel();
ask.queryRole = (roleID) => Server.Player.queryRoleDetailInfo(roleID);
ask.buyShopItem = (id, count) => Server.Player.buyShopItem(id, count);

const { MARKET_MAIN_VIEW, SUMMON, AWARD_CENTER } = SYS_VIEW_ENUM;
systemmanager.instance.addRedPoint(MARKET_MAIN_VIEW, () => player.getMarketDrawRedPoint());
systemmanager.instance.addRedPoint(SUMMON, () => player.isRecruitHasFreeCount());
systemmanager.instance.addRedPoint(AWARD_CENTER, () => player.awardCenterIsRedPoint());
