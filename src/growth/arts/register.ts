import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { addGrowth } from '#heroes/power/growths';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { features } from '#main/features';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const arts = wuxuemanager.instance;

features.wuxue = () => arts.getWuXueEquipList();
petcalculatemanager.instance.addSource(() => arts.getAllAttr());
addGrowth(20, () => arts.xinfa.steps());
addGrowth(12, () => arts.gongfa.steps());
addGrowth(30, () => arts.jueji.steps());

const systems = systemmanager.instance;
const { WUXUE, WUXUE_XINFA, WUXUE_GONGFA, SHENGONG, SHENGONG_JUEJI, SHENGONG_SHENGONG } = SYS_VIEW_ENUM;
systems.addRedPoint(WUXUE, () => arts.isWuXueRedPoint());
systems.addRedPoint(WUXUE_XINFA, () => arts.xinfa.isRed);
systems.addRedPoint(WUXUE_GONGFA, () => arts.gongfa.isRed);
systems.addRedPoint(SHENGONG, () => arts.isShenGongRedPoint());
systems.addRedPoint(SHENGONG_JUEJI, () => arts.getJueJiIsRed());
systems.addRedPoint(SHENGONG_SHENGONG, () => arts.shengong.isRed);
