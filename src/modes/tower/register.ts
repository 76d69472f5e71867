import { addFormationMode } from '#modes/formation/formationmode';
import { tower } from '#modes/tower/tower';
import { towermanager } from '#modes/tower/towermanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addFormationMode(tower);
for (const system of [SYS_VIEW_ENUM.TOWER_MAIN, SYS_VIEW_ENUM.TOWER]) {
  systemmanager.instance.addRedPoint(system, () => towermanager.instance.isRedPoint());
}
