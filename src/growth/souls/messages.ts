import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { artifactmanager } from '#growth/souls/artifactmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';

type Changed = 'ARTIFACT_UPLV' | 'ARTIFACT_USE' | 'ARTIFACT_TAKEOFF';

const artifacts = artifactmanager.instance;
const bus = eventmanager.getInstance();

const changed = (event: Changed, textID: number) => () => {
  tipsmanager.instance.flyMsg(text(textID));
  grew(null, event);
};

handle({
  Artifact: {
    onSetArtifactDB: ({ data }) => artifacts.setArtifact(data),
    onUpdateArtifactDB: ({ data }) => artifacts.updateArtifact(data),
    onDelArtifactDB({ data }) {
      artifacts.delArtifact(data);
      bus.emit(NET_EVT.ARTIFACT_DEL);
    },
    onEnhance: changed('ARTIFACT_UPLV', 204063),
    onUseArtifact: changed('ARTIFACT_USE', 204065),
    onTakeOff: changed('ARTIFACT_TAKEOFF', 203916),
    onDecompose: rewards(NET_EVT.ARTIFACT_DECOMPOSE),
    onLock: () => bus.emit(NET_EVT.ARTIFACT_LOCK),
  },
  ArtifactCopy: {
    onSetArtifactCopyDB: ({ data }) => artifacts.setArtifactCopyDB(data),
    onUpdateArtifactCopyDB: ({ data }) => artifacts.setArtifactCopyDB(data),
  },
});
