import { expedition } from '#modes/expedition/expedition';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { standing } from '#shop/goods/standing';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const run = expeditionmanager.instance;

addFormationMode(expedition);
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.EXPEDITION, () => run.isRedPoint());
standing.expeditionStars = () => run.getExpeditionDB().starMax;
