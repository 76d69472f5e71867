import { CITY_MSG, NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import type { Messages } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

type Message = Parameters<Messages['Player']['onSetRoleDB']>[0];

declare module '#data/events/eventmanager' {
  interface EventArguments {
    PLAYER_CREATE_ROLE: [];
    PLAYER_UPDATE_MSG: [];
    /** Another player's record; also raised as `PLAYER_QUERY_ROLE_DETAILINFO_<role id>`. */
    PLAYER_QUERY_ROLE_DETAILINFO: [Pick<Message, 'data'>];
    /** A new portrait or frame. */
    PLAYER_MODIFY_ROLE_FACE: [Pick<Message, 'data'>];
    PLAYER_MODIFY_ROLE_NAME: [Pick<Message, 'data'>];
    PLAYER_FIGHT_INFO: [Pick<Message, 'data'>];
    PLAYER_BUY_HP: [Pick<Message, 'data'>];
    PLAYER_BUY_ITEM: [Pick<Message, 'data'>];
  }
}

const bus = eventmanager.getInstance();
const player = playerdata.instance;

export class Player {
  onRoleCreate(): void {
    bus.emit(NET_EVT.PLAYER_CREATE_ROLE);
  }

  onSetRoleDB({ data }: Message): void {
    player.setRoleData(data);
    bus.emit(UI_EVT.PLAYER_UPDATE_MSG);
  }

  onUpdateRoleDB({ data }: Message): void {
    player.updateRoleData(data);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
  }

  onSetFrameDB({ data }: Message): void {
    player.updateRoleData({ faceFramDB: data });
  }
  onUpdateFrameDB(message: Message): void {
    this.onSetFrameDB(message);
  }

  onSetVipDB({ data }: Message): void {
    player.setVipDB(data);
    bus.emit(UI_EVT.PLAYER_UPDATE_MSG);
  }
  onUpdateVipDB({ data }: Message): void {
    player.updateVipDB(data);
  }

  onRedPoint({ data }: Message): void {
    for (const tell of features.waiting) tell(data);
    bus.emit(CITY_MSG.RED_POINT, { sysID: null });
  }

  onQueryRoleDetailInfo({ data }: Message): void {
    const payload = { data };
    bus.emit(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, payload);
    const id = data.baseInfo?.roleID;
    if (id) bus.emit(`${NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO}_${id}`, payload);
  }

  onModifyRoleFace({ data }: Message): void {
    bus.emit(NET_EVT.PLAYER_MODIFY_ROLE_FACE, { data });
  }
  onModifyRoleFrame(message: Message): void {
    this.onModifyRoleFace(message);
  }

  onModifyRoleName({ data }: Message): void {
    player.setIsNoFirstChangeName();
    tipsmanager.instance.flyMsg(text(203530) + text(102078));
    bus.emit(NET_EVT.PLAYER_MODIFY_ROLE_NAME, { data });
  }

  onGetArenaInfo({ data }: Message): void {
    player.setFightData(data);
    bus.emit(NET_EVT.PLAYER_FIGHT_INFO, { data });
  }

  onBuyHp({ data }: Message): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT.PLAYER_BUY_HP, { data });
  }

  onBuyShopItem({ data }: Message): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    bus.emit(NET_EVT.PLAYER_BUY_ITEM, { data });
  }
  onPayDiamond2Diamond(message: Message): void {
    this.onBuyShopItem(message);
  }
  onBuyCp({ data }: Message): void {
    bus.emit(NET_EVT.PLAYER_BUY_ITEM, { data });
  }
}
