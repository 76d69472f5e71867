import { NET_EVT } from '#data/events/eventdef';
import { treasuremanager } from '#growth/treasures/treasuremanager';
import { grew } from '#heroes/power/grew';
import { petcalculatemanager } from '#heroes/power/petcalculatemanager';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

const treasures = treasuremanager.instance;

handle({
  Treasure: {
    onSetTreasureDB: ({ data }) => treasures.setTreasureDB(data),
    onUpdateTreasureDB({ data }) {
      treasures.updateTreasure(data);
      // A treasure may be a gift: then no `onActive` follows, which would show the new power.
      petcalculatemanager.instance.checkAttrTip();
    },
    onSetFragmentDB: ({ data }) => treasures.setFragmentDB(data),
    onUpdateFragmentDB: ({ data }) => treasures.updateFragment(data),
    onDelFragment: ({ id }) => treasures.delFragment(id),
    onActive: () => grew(AudioConfig.WAR_STAR_SOUND, NET_EVT.TREASURE_ACTIVE),
    onUpgrade({ data }) {
      if (data.dropData) tipsmanager.instance.showGetRewardTip(data.dropData);
      grew(AudioConfig.WAR_STAR_SOUND, NET_EVT.TREASURE_UPGRADE);
    },
  },
});
