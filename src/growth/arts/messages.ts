import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { eventmanager } from '#data/events/eventmanager';
import { wuxuemanager } from '#growth/arts/wuxuemanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { AudioConfig } from '#ui/sound/audioconfig';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** An ultimate skill was learned or has risen. */
    WUXUE_JUEJI_UP_SUCCESS: [];
  }
}

const arts = wuxuemanager.instance;
const { FATE_SOUND, UI_PetPeiYang2 } = AudioConfig;

const placed =
  (event: 'WUXUE_EQUIP_SUCCESS' | 'WUXUE_UNEQUIP_SUCCESS') =>
  ({ data }: { data: { equip: Record<string, number> } }) => {
    arts.updateEquipData(data.equip);
    eventmanager.getInstance().emit(event);
    eventmanager.getInstance().emit(UI_EVT.UPDATE_RED_POINT);
  };

handle({
  WuxueEffect1: {
    onLoad: ({ data }) => arts.xinfa.set(data),
    onUpdate: ({ data }) => arts.xinfa.update(data),
    onLevelUp: () => grew(FATE_SOUND, NET_EVT.WUXUE_XINFA_UP_SUCCESS),
  },
  WuxueEffect2: {
    onLoad: ({ data }) => arts.gongfa.set(data),
    onUpdate: ({ data }) => arts.gongfa.update(data),
    onLevelUp: () => grew(FATE_SOUND, NET_EVT.WUXUE_GONGFA_UP_SUCCESS),
  },
  WuxueSkill1: {
    onLoad({ data }) {
      arts.jueji.set(data.skill);
      arts.setEquipData(data.equip);
    },
    onUpdate: ({ data }) => arts.jueji.update(data),
    onLevelUp: () => grew(UI_PetPeiYang2, NET_EVT.WUXUE_JUEJI_UP_SUCCESS),
    onUnlock: () => grew(UI_PetPeiYang2, NET_EVT.WUXUE_JUEJI_UP_SUCCESS),
    onEquip: placed('WUXUE_EQUIP_SUCCESS'),
    onUnequip: placed('WUXUE_UNEQUIP_SUCCESS'),
  },
  WuxueSkill2: {
    onLoad: ({ data }) => arts.shengong.set(data),
    onUpdate: ({ data }) => arts.shengong.update(data),
    onUnlock: () => grew(UI_PetPeiYang2, NET_EVT.WUXUE_SHENGONG_UNLOCK_SUCCESS),
  },
});
