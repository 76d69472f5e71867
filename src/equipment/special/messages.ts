import { NET_EVT } from '#data/events/eventdef';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { grew } from '#heroes/power/grew';
import { handle } from '#net/link/csdefmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';

const specials = specialequipmanager.instance;

handle({
  SpecialEquip: {
    setSpecialEquipDB: ({ data }) => specials.setSpecialEquipDB(data),
    updateSpecialEquipDB: ({ data }) => specials.updateSpecialEquipDB(data),
    delSpecialEquipDB: ({ data }) => specials.delSpecialEquipDB(data),
    onIntensify: () => grew(null, NET_EVT.SPECIAL_EQUIP_INTENSIFY),
    onBrokenMirror: () => grew(null, NET_EVT.SPECIAL_EQUIP_BROKEN_MIRROR),
    onAwake: () => grew(null, NET_EVT.SPECIAL_EQUIP_AWAKE),
    onReborn({ data }) {
      tipsmanager.instance.showGetRewardTip(data.dropData);
      grew(null, NET_EVT.SPECIAL_EQUIP_REBORN);
    },
  },
});
