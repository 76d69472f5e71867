import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const run = expeditionmanager.instance;
const bus = eventmanager.getInstance();

handle({
  Expedition: {
    onSetExpeditionDB: ({ data }) => run.setExpeditionDB(data),
    onUpdateExpeditionDB({ data }) {
      run.updateExpeditionDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.EXPEDITION);
    },
    onQuery: () => bus.emit(NET_EVT.EXPEDITION_QUERY),
    onChooseBuff() {
      // The record may come after the answer.
      run.updateExpeditionDB({ choose: [] });
      bus.emit(NET_EVT.EXPEDITION_CHOOSEBUFF);
    },
    onChallenge({ data }) {
      run.setBattleResult(data.battleResult === 1);
      battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleExpedition, data);
    },
    onRefreshBuff() {
      audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
      bus.emit(NET_EVT.EXPEDITION_REFRESH);
    },
    onReset: () => tipsmanager.instance.flyMsg(text(203914)),
  },
});
