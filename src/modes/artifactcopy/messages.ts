import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const bus = eventmanager.getInstance();

handle({
  ArtifactCopy: {
    onQuery() {
      bus.emit(NET_EVT.ARTIFACT_COPY_QUERY);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.RISK);
    },
    onChallenge: ({ data }) => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleArtifact, data),
    onGuard() {
      tipsmanager.instance.flyMsg(text(204078));
      bus.emit(NET_EVT.ARTIFACT_COPY_GUARD);
    },
    onReward: rewards(NET_EVT.ARTIFACT_COPY_REWARD),
  },
});
