import { mysterymanager } from '#activity/merchant/mysterymanager';
import { idlemap } from '#battle/onhook/idlemap';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

idlemap.merchant = mysterymanager.instance;
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => mysterymanager.instance.isRedPoint());
