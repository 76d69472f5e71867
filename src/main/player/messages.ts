import { CITY_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { handle } from '#net/link/csdefmanager';
import type { Messages } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Another player's record. */
    PLAYER_QUERY_ROLE_DETAILINFO: [Messages['Player']['onQueryRoleDetailInfo']];
    /** A new portrait or frame. */
    PLAYER_MODIFY_ROLE_FACE: [];
    PLAYER_FIGHT_INFO: [Messages['Player']['onGetArenaInfo']];
    PLAYER_BUY_HP: [Messages['Player']['onBuyHp']];
  }
}

const bus = eventmanager.getInstance();
const player = playerdata.instance;

const showFrames = ({ data }: { data: Record<string, number> }) => player.updateRoleData({ faceFramDB: data });
const showFace = () => bus.emit(NET_EVT.PLAYER_MODIFY_ROLE_FACE);

handle({
  Player: {
    onRoleCreate: () => bus.emit(NET_EVT.PLAYER_CREATE_ROLE),
    onSetRoleDB({ data }) {
      player.setRoleData(data);
      bus.emit(UI_EVT.PLAYER_UPDATE_MSG);
    },
    onUpdateRoleDB({ data }) {
      player.updateRoleData(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
    },
    onSetFrameDB: showFrames,
    onUpdateFrameDB: showFrames,
    onSetVipDB({ data }) {
      player.setVipDB(data);
      bus.emit(UI_EVT.PLAYER_UPDATE_MSG);
    },
    onUpdateVipDB: ({ data }) => player.updateVipDB(data),
    onRedPoint({ data }) {
      for (const tell of features.waiting) tell(data);
      bus.emit(CITY_MSG.RED_POINT, { sysID: null });
    },
    onQueryRoleDetailInfo: ({ data }) => bus.emit(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, { data }),
    onModifyRoleFace: showFace,
    onModifyRoleFrame: showFace,
    onModifyRoleName() {
      player.setIsNoFirstChangeName();
      tipsmanager.instance.flyMsg(text(203530) + text(102078));
      bus.emit(NET_EVT.PLAYER_MODIFY_ROLE_NAME);
    },
    onGetArenaInfo({ data }) {
      player.setFightData(data);
      bus.emit(NET_EVT.PLAYER_FIGHT_INFO, { data });
    },
    onBuyHp({ data }) {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      bus.emit(NET_EVT.PLAYER_BUY_HP, { data });
    },
    onBuyShopItem: rewards(NET_EVT.PLAYER_BUY_ITEM),
    onPayDiamond2Diamond: rewards(NET_EVT.PLAYER_BUY_ITEM),
    onBuyCp() {
      tipsmanager.instance.flyMsg('购买次数成功');
      bus.emit(NET_EVT.PLAYER_BUY_ITEM);
    },
  },
});
