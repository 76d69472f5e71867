import { addBattleMode } from '#battle/modes/battlemode';
import { idlemap } from '#battle/onhook/idlemap';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { threesomemanager } from '#social/coop/threesomemanager';
import { threesomeMode } from '#social/coop/threesomemode';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

idlemap.team = teammanager.instance;
idlemap.recruiting = recruitmanager.instance;
addBattleMode(threesomeMode);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.THREESOME, () => {
  const levels = threesomemanager.instance;
  return levels.getClear().some((ID) => levels.hasReward({ ID }));
});
