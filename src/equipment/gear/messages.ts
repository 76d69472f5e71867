import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { text } from '#data/text';
import { equipmanager } from '#equipment/gear/equipmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { rewards } from '#ui/popups/passon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** 1: it succeeded. */
    EQUIP_STAR: [{ state: number }];
  }
}

const { DRESS_SOUND, STRONG_SOUND, GRADE_SOUND, WAR_STAR_SOUND, PUIRFY_SOUND, UI_Warning } = AudioConfig;
const equipment = equipmanager.instance;
const bus = eventmanager.getInstance();

const enhanced = (event: 'EQUIP_ENHANCE' | 'EQUIP_ONEKEY_ENHANCE') => () => {
  tipsmanager.instance.flyMsg(text(411140));
  grew(STRONG_SOUND, event);
};

handle({
  Equip: {
    onSetEquipSlotDB: ({ data }) => equipment.setEquipSlotDB(data),
    onUpdateEquipSlotDB: ({ data }) => equipment.updateEquipSlotDB(data),
    onSetEquipDB: ({ data }) => equipment.setEquipDB(data),
    onUpdateEquipDB: ({ data }) => equipment.updateEquip(data),
    onDelEquip({ data }) {
      equipment.delEquip(data);
      bus.emit(UI_EVT.UPDATE_RED_POINT);
    },
    onUseEquip: () => grew(DRESS_SOUND, NET_EVT.EQUIP_USE),
    onEnhance: enhanced('EQUIP_ENHANCE'),
    onOneKeyEnhance: enhanced('EQUIP_ONEKEY_ENHANCE'),
    onAdvance: () => grew(GRADE_SOUND, NET_EVT.EQUIP_ADVANCE),
    onStar({ data }) {
      if (data.state === 1) tipsmanager.instance.flyMsg(text(411141));
      grew(data.state === 1 ? WAR_STAR_SOUND : UI_Warning, NET_EVT.EQUIP_STAR, data);
    },
    onSoulUp: () => grew(PUIRFY_SOUND, NET_EVT.EQUIP_SOUL),
    onDecompose: rewards(NET_EVT.EQUIP_DECOMPOSE),
  },
});
