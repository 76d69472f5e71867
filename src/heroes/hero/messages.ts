import { NET_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import type { Quench, Tribulation } from '#net/link/protocol';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    PET_UPGRADE: [];
    PET_BREAK: [];
    PET_THROUGH: [Tribulation];
    PET_REFINING_POINT: [];
    PET_REFINING_LV: [Quench];
    PET_RECOVER: [];
  }
}

const { UI_PetPeiYang1, UI_PetPeiYang2, UI_Warning } = AudioConfig;

handle({
  Pet: {
    onSetPetDB: ({ data }) => petmanager.instance.setPetDB(data),
    onUpdatePetDB: ({ data }) => petmanager.instance.updatePet(data),
    onUpgrade: () => grew(UI_PetPeiYang1, NET_EVT.PET_UPGRADE),
    onBreak: () => grew(UI_PetPeiYang2, NET_EVT.PET_BREAK),
    onThrough: ({ data }) => grew(UI_PetPeiYang2, NET_EVT.PET_THROUGH, data),
    onBodyGrade: () => grew(UI_PetPeiYang2, NET_EVT.PET_REFINING_POINT),
    onBodyQuench: ({ data }) => grew(data.state === 1 ? UI_PetPeiYang2 : UI_Warning, NET_EVT.PET_REFINING_LV, data),
    onRecover: () => eventmanager.getInstance().emit(NET_EVT.PET_RECOVER),
  },
});
