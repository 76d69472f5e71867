import { addBattleMode } from '#battle/modes/battlemode';
import { idlemap } from '#battle/onhook/idlemap';
import { recruitmanager } from '#social/coop/recruitmanager';
import { teammanager } from '#social/coop/teammanager';
import { threesomeMode } from '#social/coop/threesomemode';

idlemap.team = teammanager.instance;
idlemap.recruiting = recruitmanager.instance;
addBattleMode(threesomeMode);
