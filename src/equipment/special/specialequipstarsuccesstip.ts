import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { changesOf } from '#equipment/special/steps';
import type { petdata } from '#heroes/hero/petdata';
import { risen } from '#heroes/training/risen';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/specialequip/specialequipstarsuccesstip': specialequipstarsuccesstip;
  }
}

const specials = specialequipmanager.instance;

/** Special equipment has a star more. */
export class specialequipstarsuccesstip extends risen {
  override receive(hero: petdata): void {
    const { star } = specials.getSpecialEquip(hero);
    const before = specials.getStarEffectData(hero, star - 1);
    this.tell(`${star - 1}星`, `${star}星`, changesOf(before, specials.getStarEffectData(hero)));
  }
}
