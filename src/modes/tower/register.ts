import { text } from '#data/text';
import { addTrial } from '#main/trials/trials';
import { addFormationMode } from '#modes/formation/formationmode';
import { tower } from '#modes/tower/tower';
import { TRIALS, towermanager } from '#modes/tower/towermanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addFormationMode(tower);
addTrial(SYS_VIEW_ENUM.TOWER_MAIN, {
  state: () => text(203659, towermanager.instance.getTowerDB(TRIALS).floor),
  tries: towermanager.instance.sweeps,
});
for (const system of [SYS_VIEW_ENUM.TOWER_MAIN, SYS_VIEW_ENUM.TOWER]) {
  systemmanager.instance.addRedPoint(system, () => towermanager.instance.isRedPoint());
}
