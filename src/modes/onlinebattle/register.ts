import { addFormationMode } from '#modes/formation/formationmode';
import { onlineBattle } from '#modes/onlinebattle/onlinebattle';
import { onlinebattlemanager } from '#modes/onlinebattle/onlinebattlemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const online = onlinebattlemanager.instance;

addFormationMode(onlineBattle);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ARENA_ONLINE, () => online.getFreeBattle() > 0);
