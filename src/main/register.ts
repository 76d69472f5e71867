import { sdkmanager } from '#channel/sdkmanager';
import { ask } from '#data/ask';
import { basedata } from '#data/basedata';
import { clientdb } from '#data/clientdb';
import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/objectkinds';
import type { Row } from '#data/tables';
import { ActivityDaily } from '#main/ActivityDaily';
import { Player } from '#main/Player';
import { playerdata, type RoleRecord } from '#main/playerdata';
import { handle, Server } from '#net/csdefmanager';
import { systemmanager } from '#ui/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems';
import { limitedGifts } from '#ui/tipsmanager';

const player = playerdata.instance;

handle({ ActivityDaily, Player });
ask.roleID = () => player.getRoleID();
ask.roleVo = () => (player.getRoleID() ? (player.getRoleVo() as RoleRecord) : null);
ask.vipLevel = () => player.getMyVipLevel();
ask.queryRole = (roleID) => Server.Player.queryRoleDetailInfo(roleID);
ask.buyShopItem = (id, count) => Server.Player.buyShopItem(id, count);
limitedGifts.inReview = () => sdkmanager.instance.getIsAudit();

/** Currencies are items, but their counts are in the role's record. */
class currency extends basedata<Row<'item'>> {
  constructor(readonly id: number) {
    super();
  }
  override getBase() {
    return clientdb.instance.getData('item')?.[this.id];
  }
}
objectKinds.set(commondefine.T_ITEM, { record: (id) => new currency(id) });

const { MARKET_MAIN_VIEW, SUMMON, AWARD_CENTER } = SYS_VIEW_ENUM;
systemmanager.instance.addRedPoint(MARKET_MAIN_VIEW, () => player.getMarketDrawRedPoint());
systemmanager.instance.addRedPoint(SUMMON, () => player.isRecruitHasFreeCount());
systemmanager.instance.addRedPoint(AWARD_CENTER, () => player.awardCenterIsRedPoint());
