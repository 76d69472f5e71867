import { text } from '#data/text';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { features } from '#main/features';
import { addTrial } from '#main/trials/trials';
import { artifactCopy } from '#modes/artifactcopy/artifactcopy';
import { out } from '#modes/errands/people';
import { addFormationMode } from '#modes/formation/formationmode';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const realms = artifactmanager.instance;
const { ARTIFACT_COPY } = SYS_VIEW_ENUM;

addFormationMode(artifactCopy);
out.push(() => realms.getExploredPetIDs());
features.entered.push(() => {
  if (systemmanager.instance.isReached(ARTIFACT_COPY)) realms.queryCopyDB();
});
addTrial(ARTIFACT_COPY, {
  state: () => (realms.highest ? text(203659, realms.highest) : ''),
  next: () => realms.nextAt,
});
