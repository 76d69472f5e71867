import { text } from '#data/text';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { changesOf } from '#equipment/special/steps';
import type { petdata } from '#heroes/hero/petdata';
import { risen } from '#heroes/training/risen';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/specialequip/specialequipsurmountsuccesstip': specialequipsurmountsuccesstip;
  }
}

const specials = specialequipmanager.instance;

/** Special equipment has reached its next stage: higher levels are open. */
export class specialequipsurmountsuccesstip extends risen {
  override receive(hero: petdata): void {
    const { grade, quality } = specials.getSpecialEquip(hero);
    const capOf = (stage: number) => `${text(203847)}${specials.getCurQualityCfg(hero, stage)?.maxLv ?? 0}`;
    const before = specials.getGradeEffectData(hero, grade, quality - 1);
    this.tell(capOf(quality - 1), capOf(quality), changesOf(before, specials.getGradeEffectData(hero)));
  }
}
