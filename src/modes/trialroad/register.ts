import { addTrial } from '#main/trials/trials';
import { addFormationMode } from '#modes/formation/formationmode';
import { trialRoad } from '#modes/trialroad/trialroad';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const road = trialroadmanager.instance;

addFormationMode(trialRoad);
addTrial(SYS_VIEW_ENUM.TRIAL_ROAD, {
  state: () => `${road.getStarCount()}星`,
  tries: { left: () => road.getSweepsTimes() },
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TRIAL_ROAD, () => road.isRedPoint());
