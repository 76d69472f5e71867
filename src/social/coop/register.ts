import { addBattleMode } from '#battle/entry/battlemode';
import { idlemap } from '#battle/onhook/idlemap';
import { isForThree } from '#battle/world/gatherdefine';
import { ask } from '#data/ask';
import { BATTLE_MSG, NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { threesomemanager } from '#social/coop/threesomemanager';
import { threesomeMode } from '#social/coop/threesomemode';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

idlemap.team = teammanager.instance;
idlemap.recruiting = recruitmanager.instance;
addBattleMode(threesomeMode);
ask.teamStage = (id) => threesomemanager.instance.getMapCfgData(id);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.THREESOME, () => {
  const levels = threesomemanager.instance;
  const calls = recruitmanager.instance.getBeRecruited();
  return levels.getClear().some((ID) => levels.hasReward({ ID })) || calls.some(({ mapId }) => isForThree(mapId));
});
for (const news of [NET_EVT.THREE_SOME_GET_REWARD_STATE, BATTLE_MSG.BATTLE_MSG_UPDATA_BeRecruited]) {
  eventmanager
    .getInstance()
    .on(news, () => systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.THREESOME), recruitmanager.instance);
}
