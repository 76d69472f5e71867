import { territorymanager } from '#modes/territory/territorymanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TERRITORY, () => territorymanager.instance.isRedPoint());
