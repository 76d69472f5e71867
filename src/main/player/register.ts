import { sdkmanager } from '#channel/sdkmanager';
import { ask, type RoleVo } from '#data/ask';
import { commondefine } from '#data/commondefine';
import { basedata } from '#data/records/basedata';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { limitedGifts } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const player = playerdata.instance;

ask.roleID = () => player.getRoleID();
ask.roleVo = () => (player.getRoleID() ? (player.getRoleVo() as RoleVo) : null);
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
