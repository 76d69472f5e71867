import { commondefine } from '#data/commondefine';
import { objectKinds } from '#data/records/objectkinds';
import { clientdb } from '#data/tables/clientdb';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const artifacts = artifactmanager.instance;
const { ARTIFACT_GNIUS, ARTIFACT_COPY } = SYS_VIEW_ENUM;

objectKinds.set(commondefine.T_ARTIFACT, {
  record: (id) => (clientdb.instance.getData('artifact')?.[id] ? artifacts.createArtifactByID(id) : null),
});
systemmanager.instance.addRedPoint(ARTIFACT_GNIUS, () => artifacts.isRedPoint());
systemmanager.instance.addRedPoint(ARTIFACT_COPY, () => artifacts.isCopyRedPoint());
