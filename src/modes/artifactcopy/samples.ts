import { clientdb } from '#data/tables/clientdb';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

const tips = tipsmanager.instance;
const realm = () => clientdb.instance.getData('artifactmap')![1];

export default {
  'prefab/artifact/artifactbattletip': () => tips.showArtifactBattleTip(realm()),
  'prefab/artifact/artifactexploretip': () => {
    artifactmanager.instance.setArtifactCopyDB({ 1: { mapID: 104 } });
    tips.showArtifactExploreTip(realm());
  },
} satisfies Samples;
