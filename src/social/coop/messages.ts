import { gathermanager } from '#battle/entry/gathermanager';
import { isForThree } from '#battle/world/gatherdefine';
import { BATTLE_MSG, NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { handle } from '#net/link/csdefmanager';
import type { FirstClear, RecruitAnswer, RecruitList } from '#net/link/protocol';
import { BATTLE_OF_THREE } from '#social/coop/battletype';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { threesomemanager } from '#social/coop/threesomemanager';
import { rewards } from '#ui/popups/passon';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';
import { showAtRest } from '#ui/views/showatrest';

/** Whom the player may invite: his friends, or who is online. */
export enum LIST {
  FRIENDS = 1,
  ONLINE = 2,
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    BATTLE_MSG_Get_PlayerList: [RecruitList & { type: LIST }];
    BATTLE_MSG_IN_ROOM: [RecruitAnswer];
    BATTLE_MSG_Urge_Leader: [{ roleId: number }];
    THREE_SOME_GET_RANK: [FirstClear];
    /** The servers have told which rewards were taken, and how often a level was cleared. */
    THREE_SOME_GET_REWARD_STATE: [];
  }
}

const bus = eventmanager.getInstance();
const team = teammanager.instance;
const levels = threesomemanager.instance;
const { THREESOME, ONHOOK } = SYS_VIEW_ENUM;

/** The player is in the room at once; its screen opens when no battle runs. */
function enterRoom(answer: RecruitAnswer): void {
  team.setTeamUpData(answer);
  const { mapId = 0 } = answer;
  const screen = isForThree(mapId) ? THREESOME : ONHOOK;
  const room = team.roomID;
  showAtRest(() => {
    if (room !== team.roomID) return;
    const view = scenemanager.instance.getCurViewData()?.sysData.sysID;
    if (view === screen) bus.emit(BATTLE_MSG.BATTLE_MSG_IN_ROOM, answer);
    else scenemanager.instance.changeViewBySysID(screen, { IN_ROOM: answer });
  });
}

handle({
  MatchRecruit: {
    onGetFriendList: ({ data }) => bus.emit(BATTLE_MSG.BATTLE_MSG_Get_PlayerList, { ...data, type: LIST.FRIENDS }),
    onGetOnlineList: ({ data }) => bus.emit(BATTLE_MSG.BATTLE_MSG_Get_PlayerList, { ...data, type: LIST.ONLINE }),
    onBeRecruited: ({ data }) => recruitmanager.instance.addBeRecruited(data.recruiter),
    onAnswerRecruit: ({ data }) => enterRoom(data),
    onUrgeRecruiter: ({ data }) => bus.emit(BATTLE_MSG.BATTLE_MSG_Urge_Leader, data),
    onWithdrawRecruit: ({ data }) => recruitmanager.instance.deteleBeRecruited(data),
    onLeaveRecruit({ data }) {
      if (data.isLate) team.stayBehind();
      else team.clear();
      bus.emit(BATTLE_MSG.BATTLE_MSG_Leave_ROOM);
    },
    onChangeMap({ data }) {
      team.mapID = data.mapId;
      bus.emit(BATTLE_MSG.BATTLE_MSG_Change_Map, data);
    },
  },
  Threesome: {
    onLoad: ({ data }) => levels.setThreesomeDB(data),
    onUpdate({ data }) {
      levels.updataServerData(data);
      bus.emit(NET_EVT.THREE_SOME_GET_REWARD_STATE);
    },
    onStart: ({ data }) => gathermanager.instance.hearStart({ ...data, battleType: BATTLE_OF_THREE }),
    onSettlement: ({ data }) => gathermanager.instance.settled(data.dropData),
    onRevive: ({ data }) => gathermanager.instance.revived(data),
    onGetLeaderboards({ data }) {
      levels.setLevelRankInfo(data.mapID, data);
      bus.emit(NET_EVT.THREE_SOME_GET_RANK, data);
    },
    onGetStateOfReward: ({ data }) => count(data.collective.num),
    onUpdateStateOfReward: ({ data }) => count(data.collective.num),
    onTakeReward: rewards(NET_EVT.THREE_SOME_GET_REWARD_STATE),
  },
});

function count(clears: number): void {
  levels.setAllCompleteCount(clears);
  bus.emit(NET_EVT.THREE_SOME_GET_REWARD_STATE);
}
