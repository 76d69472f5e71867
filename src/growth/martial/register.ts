import { wuxuemanager } from '#growth/martial/wuxuemanager';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const arts = wuxuemanager.instance;

features.wuxue = () => arts.getWuXueEquipList();
petcalculatemanager.instance.addSource(() => arts.getAllAttr());
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.WUXUE, () => arts.isWuXueRedPoint());
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.SHENGONG, () => arts.isShenGongRedPoint());
