import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { petmanager } from '#heroes/hero/petmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { Samples } from '#ui/sampling';

/** Special equipment as after some months of play. */
function grown() {
  const hero = petmanager.instance.getOnePosPet()!;
  specialequipmanager.instance.updateSpecialEquipDB({ [hero.getID()]: { grade: 24, quality: 1, star: 2 } });
  return hero;
}

export default {
  'prefab/specialequip/specialequipsurmountsuccesstip': () =>
    tipsmanager.instance.showTip('prefab/specialequip/specialequipsurmountsuccesstip', grown()),
  'prefab/specialequip/specialequipstarsuccesstip': () =>
    tipsmanager.instance.showTip('prefab/specialequip/specialequipstarsuccesstip', grown()),
} satisfies Samples;
