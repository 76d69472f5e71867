import { newbietaskmanager } from '#battle/newbietask/newbietaskmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => newbietaskmanager.instance.isRedPoint());
