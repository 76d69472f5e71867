import { text } from '#data/text';
import { artifactmanager } from '#growth/artifacts/artifactmanager';
import { addTrial } from '#main/trials/trials';
import { artifactCopy } from '#modes/artifactcopy/artifactcopy';
import { out } from '#modes/errands/people';
import { addFormationMode } from '#modes/formation/formationmode';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const realms = artifactmanager.instance;

addFormationMode(artifactCopy);
out.push(() => realms.getExploredPetIDs());
addTrial(SYS_VIEW_ENUM.ARTIFACT_COPY, { state: () => text(203659, realms.highest), next: () => realms.nextAt });
