import { gathermanager } from '#battle/entry/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { MainLineRecord } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';

const bus = eventmanager.getInstance();
const battle = gathermanager.instance;

function follow({ last, lastElite }: Partial<MainLineRecord>): void {
  if (last === undefined || lastElite === undefined) return;
  levelmanager.instance.setLevelData(Number(last), Number(lastElite));
}

handle({
  MainLine: {
    onLoad({ data }) {
      battle.setServerData(data);
      follow(data);
    },
    onUpdate({ data }) {
      battle.updataServerData(data);
      follow(data);
      bus.emit(UI_EVT.PLAYER_UPDATE_MSG);
    },
    onStart: ({ data }) => battle.hearStart({ ...data, battleType: GATHER_BATTLE_TYPE.主线关卡 }),
    onSettlement: ({ data }) => battle.settled(data.dropData),
    onRevive: ({ data }) => battle.revived(data),
    onTakeKnightReward: rewards(UI_EVT.UI_MSG_UPDATA_Knight_View),
    onModifySetting: () => bus.emit(UI_EVT.UI_MSG_UPDATA_Only_Get_Knight),
  },
  // An older line of stages, whose chests the server may still open.
  NorCopy: { onTakeSceneBox: ({ data }) => tipsmanager.instance.showGetRewardTip(data.dropData) },
});
