import { addTrial } from '#main/trials/trials';
import { addFormationMode } from '#modes/formation/formationmode';
import { limitBattle } from '#modes/limitbattle/limitbattle';
import { limitbattlemanager, STAGES } from '#modes/limitbattle/limitbattlemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const systems = systemmanager.instance;
const ladder = limitbattlemanager.instance;

addFormationMode(limitBattle);
addTrial(SYS_VIEW_ENUM.LIMIT_BATTLE, {
  state: () => `${ladder.getLimitBattleDB().limitDB.stage}/${STAGES}关`,
  next: () => (ladder.next ? undefined : ladder.endsAt),
});
systems.setOpenRule(SYS_VIEW_ENUM.LIMIT_BATTLE, () => ladder.isOpen());
systems.addRedPoint(SYS_VIEW_ENUM.LIMIT_BATTLE, () => ladder.isRedPoint());
