import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** Stars or boxes of a chapter have changed. */
    TRIALROAD_REWARD: [];
  }
}

const road = trialroadmanager.instance;
const bus = eventmanager.getInstance();
const redPoint = () => systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TRIAL_ROAD);

handle({
  ConditionMap: {
    onSetConditionMapDB: ({ data }) => road.setSvrData(data),
    onUpdateChapterDB({ data }) {
      road.updateEliteListData(data);
      bus.emit(NET_EVT.TRIALROAD_REWARD);
      redPoint();
    },
    onUpdateProgressDB: ({ data }) => road.updateMapListData(data),
    onUpdateSweepsDB({ data }) {
      road.updateCounts(data);
      bus.emit(NET_EVT.TRIALROAD_SWEEPS);
      redPoint();
    },
    onUpdateStarDB: ({ data }) => road.updateCounts(data),
    onTakeAward: ({ data }) => tipsmanager.instance.showGetRewardTip(data.dropData),
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTrialRoad, data),
  },
});
