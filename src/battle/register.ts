import { gathermanager } from '#battle/mainline/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { MainLine } from '#battle/mainline/MainLine';
import { startStage } from '#battle/mainline/startstage';
import { Onhook } from '#battle/onhook/Onhook';
import { MatchRecruit } from '#battle/team/MatchRecruit';
import { ask } from '#data/ask';
import { features } from '#main/features';
import { handle } from '#net/link/csdefmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

handle({ MainLine, MatchRecruit, Onhook });
ask.stage = (id) => levelmanager.instance.getMapCfgData(id);
features.startStage = startStage;
features.matchSetting = () => gathermanager.instance.getMatchSetting().setting;
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.ONHOOK, () => gathermanager.instance.getXiaYiIsRed());
