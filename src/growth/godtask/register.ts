import { godtaskmanager } from '#growth/godtask/godtaskmanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

petcalculatemanager.instance.addSource(() => godtaskmanager.instance.getAttr());
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.GODTASK, () => godtaskmanager.instance.isRedPoint());
