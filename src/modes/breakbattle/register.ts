import { breakBattle } from '#modes/breakbattle/breakbattle';
import { breakbattlemanager } from '#modes/breakbattle/breakbattlemanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const own = breakbattlemanager.instance;

addFormationMode(breakBattle);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ARENA_BREAK, () => own.isRedPoint());
