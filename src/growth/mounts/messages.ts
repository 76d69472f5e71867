import { NET_EVT } from '#data/events/eventdef';
import { mountsmanager } from '#growth/mounts/mountsmanager';
import { wingmanager } from '#growth/mounts/wingmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

const { TRAIN_SOUND, UI_PetPeiYang2 } = AudioConfig;
const mounts = mountsmanager.instance;
const wings = wingmanager.instance;

handle({
  Mounts: {
    onSetMountsDB: ({ data }) => mounts.setDB(data),
    onUpdateMountsDB: ({ data }) => mounts.setDB(data),
    onUpgrade: () => grew(TRAIN_SOUND, NET_EVT.MOUNTS_LEVELUP),
    onInsight: () => grew(UI_PetPeiYang2, NET_EVT.MOUNTS_HEART),
  },
  Wing: {
    onSetWingDB: ({ data }) => wings.setDB(data),
    onUpdateWingDB: ({ data }) => wings.setDB(data),
    onUpgrade: () => grew(TRAIN_SOUND, NET_EVT.WING_LEVELUP),
    onInsight: () => grew(UI_PetPeiYang2, NET_EVT.WING_FLY),
  },
});
