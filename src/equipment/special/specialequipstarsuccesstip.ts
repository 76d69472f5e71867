import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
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

/** Special equipment has gained a star. */
export class specialequipstarsuccesstip extends risen {
  node_skill!: Node;
  text_skill!: Label;

  override receive(hero: petdata): void {
    const { star } = specials.getSpecialEquip(hero);
    const before = specials.getStarEffectData(hero, star - 1);
    this.tell(`${star - 1}星`, `${star}星`, changesOf(before, specials.getStarEffectData(hero)));
    const next = specials.getNextSkill(hero);
    this.node_skill.active = !!next;
    if (next) this.text_skill.text = text(400322) + next.desc;
  }
}
