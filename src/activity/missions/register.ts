import { isDailyTaskPrize } from '#activity/missions/prizes';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.TASK, () => isDailyTaskPrize());
