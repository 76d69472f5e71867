import { addTrial } from '#main/trials/trials';
import { dailyCopy } from '#modes/dailycopy/dailycopy';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addFormationMode(dailyCopy);
addTrial(SYS_VIEW_ENUM.DAILY_COPY, { tries: dailycopymanager.instance.unused });
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.DAILY_COPY, () => dailycopymanager.instance.isRedPoint());
