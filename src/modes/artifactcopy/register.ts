import { artifactmanager } from '#growth/artifacts/artifactmanager';
import { artifactCopy } from '#modes/artifactcopy/artifactcopy';
import { out } from '#modes/errands/people';
import { addFormationMode } from '#modes/formation/formationmode';

addFormationMode(artifactCopy);
out.push(() => artifactmanager.instance.getExploredPetIDs());
