import { gathermanager } from '#battle/entry/gathermanager';
import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { handle } from '#net/link/csdefmanager';
import type { GoldBossRecord } from '#net/link/protocol';
import { rewards } from '#ui/popups/passon';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    GOLD_BOSS_QUERY: [{ data: GoldBossRecord }];
  }
}

const bus = eventmanager.getInstance();
const own = goldbossmanager.instance;
const know = ({ data }: { data: GoldBossRecord }) => own.setGoldDB(data);

handle({
  GoldBoss: {
    onQuery(message) {
      know(message);
      bus.emit(NET_EVT.GOLD_BOSS_QUERY, message);
    },
    onSetGoldBoss: know,
    onUpdateGoldBoss: know,
    onGetRank: (message) => bus.emit(NET_EVT.GOLD_BOSS_UPDATE_RANK, message),
    onBuyChallengeNum: () => bus.emit(NET_EVT.GOLD_BOSS_BUY_TIMES),
    onSweeps: rewards(NET_EVT.GOLD_BOSS_SWEEPS),
    onChallenge: ({ data }) => gathermanager.instance.settled(data.dropData),
  },
});
