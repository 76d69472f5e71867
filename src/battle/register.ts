import { gathermanager } from '#battle/gathermanager';
import { levelmanager } from '#battle/levelmanager';
import { MainLine } from '#battle/MainLine';
import { MatchRecruit } from '#battle/MatchRecruit';
import { Onhook } from '#battle/Onhook';
import { startStage } from '#battle/startstage';
import { ask } from '#data/ask';
import { features } from '#main/features';
import { handle } from '#net/csdefmanager';
import { systemmanager } from '#ui/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems';

handle({ MainLine, MatchRecruit, Onhook });
ask.stage = (id) => levelmanager.instance.getMapCfgData(id);
features.startStage = startStage;
features.matchSetting = () => gathermanager.instance.getMatchSetting().setting;
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => gathermanager.instance.getXiaYiIsRed());
