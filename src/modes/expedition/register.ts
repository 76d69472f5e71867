import { ask } from '#data/ask';
import { addTrial } from '#main/trials/trials';
import { expedition } from '#modes/expedition/expedition';
import { expeditionmanager, STAGES } from '#modes/expedition/expeditionmanager';
import { addFormationMode } from '#modes/formation/formationmode';
import { standing } from '#shop/goods/standing';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const run = expeditionmanager.instance;

addFormationMode(expedition);
addTrial(SYS_VIEW_ENUM.EXPEDITION, {
  state: () => `${run.getExpeditionDB().barrierID}/${STAGES}关`,
  next: () => (run.getExpeditionDB().barrierID < STAGES ? undefined : ask.serverTime() + run.wait),
});
systemmanager.instance.addRedPoint(SYS_VIEW_ENUM.EXPEDITION, () => run.isRedPoint());
standing.expeditionStars = () => run.getExpeditionDB().starMax;
