import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { welcome } from '#heroes/hero/welcome';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import type { Quench, Rebirth, Tribulation } from '#net/link/protocol';
import type { Drop } from '#ui/goods/goods';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    PET_THROUGH: [Tribulation];
    PET_REFINING_LV: [Quench];
    PET_LOCK_DESTINY: [{ index: number }];
    PET_REBORN: [Rebirth];
  }
}

const { UI_PetPeiYang1, UI_PetPeiYang2, UI_Warning } = AudioConfig;

function called(event: typeof NET_EVT.PET_SUMMON | typeof NET_EVT.PET_ALLSUMMON, drops: readonly Drop[]): void {
  welcome(drops);
  const bus = eventmanager.getInstance();
  bus.emit(event);
  bus.emit(UI_EVT.UPDATE_RED_POINT);
}

handle({
  Pet: {
    onSetPetDB: ({ data }) => petmanager.instance.setPetDB(data),
    onUpdatePetDB: ({ data }) => petmanager.instance.updatePet(data),
    onDelPet: ({ id }) => petmanager.instance.removePets([id]),
    onSummon: ({ data }) => called(NET_EVT.PET_SUMMON, data.dropData),
    onAllSummon: ({ data }) => called(NET_EVT.PET_ALLSUMMON, data.dropData),
    onReborn({ data }) {
      if (data.type) tipsmanager.instance.showGetRewardTip(data.dropData);
      eventmanager.getInstance().emit(NET_EVT.PET_REBORN, data);
    },
    onUpgrade: () => grew(UI_PetPeiYang1, NET_EVT.PET_UPGRADE),
    onAdvanceGrade: () => grew(UI_PetPeiYang2, NET_EVT.PET_ADVANCE_GRADE),
    onAwake({ data }) {
      if (data.dropData.length) tipsmanager.instance.showGetRewardTip(data.dropData);
      grew(UI_PetPeiYang2, NET_EVT.PET_AWAKE);
    },
    onLockDestiny: ({ data }) => grew(UI_PetPeiYang2, NET_EVT.PET_LOCK_DESTINY, data),
    onRandomDestiny: () => grew(UI_PetPeiYang2, NET_EVT.PET_RANDOM_DESTINY),
    onSaveDestiny: () => grew(UI_PetPeiYang2, NET_EVT.PET_SAVE_DESTINY),
    onBreak: () => grew(UI_PetPeiYang2, NET_EVT.PET_BREAK),
    onThrough: ({ data }) => grew(UI_PetPeiYang2, NET_EVT.PET_THROUGH, data),
    onBodyGrade: () => grew(UI_PetPeiYang2, NET_EVT.PET_REFINING_POINT),
    onBodyQuench: ({ data }) => grew(data.state === 1 ? UI_PetPeiYang2 : UI_Warning, NET_EVT.PET_REFINING_LV, data),
    onRecover: () => eventmanager.getInstance().emit(NET_EVT.PET_RECOVER),
  },
});
