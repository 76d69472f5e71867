import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { fashionmanager } from '#growth/fashion/fashionmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** A bond was activated. */
    FASHION_SUIT_ACTIVE: [];
  }
}

const { WAR_STAR_SOUND, UI_PetPeiYang2 } = AudioConfig;
const fashions = fashionmanager.instance;

const dressed = (event: 'FASHION_USE' | 'FASHION_OFF') => () => {
  eventmanager.getInstance().emit(event);
  eventmanager.getInstance().emit(UI_EVT.UPDATE_RED_POINT);
};

handle({
  Fashion: {
    onSetFashionDB: ({ data }) => fashions.setServerDB(data),
    onSetFashionSuitDB: ({ data }) => fashions.setSuitDB(data),
    onUpdateFashionDB: ({ data }) => fashions.updateServerDB(data),
    onUpdateFashionSuitDB: ({ data }) => fashions.updateSuitDB(data),
    onActiveFashion: () => grew(UI_PetPeiYang2, NET_EVT.FASHION_ACTIVE),
    onActiveSuit: () => grew(UI_PetPeiYang2, NET_EVT.FASHION_SUIT_ACTIVE),
    onFashionStar: () => grew(WAR_STAR_SOUND, NET_EVT.FASHION_STAR),
    onUseFashion: dressed('FASHION_USE'),
    onTakeOff: dressed('FASHION_OFF'),
  },
});
