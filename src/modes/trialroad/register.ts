import { addFormationMode } from '#modes/formation/formationmode';
import { trialRoad } from '#modes/trialroad/trialroad';
import { trialroadmanager } from '#modes/trialroad/trialroadmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addFormationMode(trialRoad);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TRIAL_ROAD, () => trialroadmanager.instance.isRedPoint());
