import { addFormationMode } from '#modes/formation/formationmode';
import { limitBattle } from '#modes/limitbattle/limitbattle';
import { limitbattlemanager } from '#modes/limitbattle/limitbattlemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const systems = systemmanager.instance;
const ladder = limitbattlemanager.instance;

addFormationMode(limitBattle);
systems.setOpenRule(SYS_VIEW_ENUM.LIMIT_BATTLE, () => ladder.isOpen());
systems.addRedPoint(SYS_VIEW_ENUM.LIMIT_BATTLE, () => ladder.isRedPoint());
