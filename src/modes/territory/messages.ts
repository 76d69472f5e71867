import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { territorymanager } from '#modes/territory/territorymanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';

const territory = territorymanager.instance;
const tips = tipsmanager.instance;

type Done = 'TERRITORY_UPLV' | 'TERRITORY_LOCK' | 'TERRITORY_SPEED' | 'TERRITORY_HARVEST';
const done = (event: Done, words: number) => () => {
  tips.flyMsg(text(words));
  eventmanager.getInstance().emit(NET_EVT[event]);
};

handle({
  Territory: {
    onSetTerritoryDB: ({ data }) => territory.setTerritoryDB(data),
    onUpdateTerritoryDB({ data }) {
      territory.updateTerritoryDB(data);
      systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TERRITORY);
    },
    onQuery: () => eventmanager.getInstance().emit(NET_EVT.TERRITORY_QUERY),
    onUpgrade: done('TERRITORY_UPLV', 203917),
    onLock: done('TERRITORY_LOCK', 203918),
    onHarvest({ data }) {
      tips.showGetRewardTip(data.dropData);
      done('TERRITORY_HARVEST', 203919)();
    },
    onSpeed: done('TERRITORY_SPEED', 203920),
    onBuySpeedNumber() {
      audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin1);
      done('TERRITORY_SPEED', 203921)();
    },
  },
});
