import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { animalmanager } from '#growth/beasts/animalmanager';
import { grew } from '#heroes/power/grew';
import { handle, Server } from '#net/link/csdefmanager';
import type { Catches, CatchNotice } from '#net/link/protocol';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** With its id. */
    ANIMAL_UPDATE: [number];
    ANIMAL_CATCH: [Catches];
    NOTICE_UPDATE: [readonly CatchNotice[]];
  }
}

const { LV_UP_SOUND, WAR_STAR_SOUND, UI_PetPeiYang2 } = AudioConfig;
const beasts = animalmanager.instance;
const bus = eventmanager.getInstance();

const moved = () => {
  bus.emit(NET_EVT.ANIMAL_UPDATE_POS);
  bus.emit(UI_EVT.UPDATE_RED_POINT);
};

handle({
  Animal: {
    onSetAnimalDB: ({ data }) => beasts.setAnimalDB(data),
    onUpdateAnimalDB({ data }) {
      beasts.updateAnimalDB(data);
      for (const { ID } of Object.values(data)) bus.emit(NET_EVT.ANIMAL_UPDATE, ID);
    },
    onCatch({ data }) {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      Server.Animal.noteCatch();
      beasts.updateCatches({ times: data.times, catchCount: data.catchCount });
      bus.emit(NET_EVT.ANIMAL_CATCH, data);
      bus.emit(UI_EVT.UPDATE_RED_POINT);
    },
    onUpgrade: () => grew(LV_UP_SOUND, NET_EVT.ANIMAL_UPGRADE),
    onSoul: () => grew(LV_UP_SOUND, NET_EVT.ANIMAL_SOUL),
    onOnekeySoul: () => grew(LV_UP_SOUND, NET_EVT.ANIMAL_SOUL),
    onStar: () => grew(WAR_STAR_SOUND, NET_EVT.ANIMAL_STAR),
    onActive: () => grew(UI_PetPeiYang2, NET_EVT.ANIMAL_ACTIVE),
    onFormation: moved,
    onDownFormation: moved,
    onNoteCatch({ data }) {
      beasts.catchNotice = data;
      bus.emit(NET_EVT.NOTICE_UPDATE, data);
    },
    onTimes: ({ data }) => beasts.updateCatches({ times: data }),
  },
});
