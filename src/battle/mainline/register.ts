import { addBattleMode } from '#battle/entry/battlemode';
import { gathermanager } from '#battle/entry/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { mainLine } from '#battle/mainline/mainline';
import { ask } from '#data/ask';
import { features } from '#main/features';
import { Server } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

addBattleMode(mainLine);
ask.stage = (id) => levelmanager.instance.getMapCfgData(id);
ask.isFighting = () => gathermanager.instance.isFighting();
features.startStage = (id) => Server.MainLine.callStart(id);
features.matchSetting = () => gathermanager.instance.getMatchSetting().setting;
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => gathermanager.instance.getXiaYiIsRed());
