import { GATHER_BATTLE_TYPE, gathermanager, type MainLineRecord } from '#battle/mainline/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import type { Messages } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';

type Message = Parameters<Messages['MainLine']['onLoad']>[0];

const bus = eventmanager.getInstance();
const battle = gathermanager.instance;

export class MainLine {
  onLoad({ data }: Message): void {
    battle.setServerData(data);
    this.#progress(data);
  }

  onUpdate({ data }: Message): void {
    battle.updataServerData(data);
    this.#progress(data);
  }

  #progress({ last, lastElite }: Partial<MainLineRecord>): void {
    if (last === undefined || lastElite === undefined) return;
    levelmanager.instance.setLevelData(Number(last), Number(lastElite));
  }

  onStart({ data }: Message): void {
    battle.onGatherStart?.({ ...data, battleType: GATHER_BATTLE_TYPE.主线关卡 });
  }

  onSettlement({ data }: Message): void {
    bus.emit(NET_EVT.GATHER_GAMEOVER, data);
  }

  onTakeKnightReward({ data }: Message): void {
    tipsmanager.instance.showGetRewardTip(data.dropData);
    bus.emit(UI_EVT.UI_MSG_UPDATA_Knight_View);
  }

  onModifySetting(): void {
    bus.emit(UI_EVT.UI_MSG_UPDATA_Only_Get_Knight);
  }
}
