import { mysterymanager } from '#activity/merchant/mysterymanager';
import { companions } from '#battle/team/companions';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

companions.merchant = mysterymanager.instance;
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => mysterymanager.instance.isRedPoint());
