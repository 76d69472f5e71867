import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { showAwake } from '#heroes/awakening/awakemark';
import type { bondfaces } from '#heroes/bonds/bondfaces';
import { BONDS, type Bond, bondText, plainest } from '#heroes/bonds/bonds';
import type { petdata } from '#heroes/hero/petdata';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { uihelper } from '#ui/uihelper';

/** A bond of a hero, or a locked place that tells when it opens. */
export class cell_jiban extends basecomponent {
  node_bond!: Node;
  faces_bond!: bondfaces;
  text_name!: Label;
  text_attack!: Label;
  img_active_yes!: Sprite;
  img_active_no!: Sprite;
  node_lock!: Node;
  text_lock!: Label;
  node_awake!: Node;
  text_after!: Label;

  /** `place`: 0 to 3. */
  setData(hero: petdata, place: number, bond?: Bond): void {
    this.node_bond.active = !!bond;
    this.node_lock.active = !bond;
    if (bond) this.#show(hero, bond);
    else this.#showLock(hero, setting(`petStarLv_Destiny_open${BONDS[place]}`));
  }

  #show(hero: petdata, { name, pet1, isThere, isActive }: Bond): void {
    this.faces_bond.show([hero.getBase().ID, ...pet1], true, isThere);
    this.text_name.text = name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(plainest(pet1));
    this.text_attack.text = bondText(pet1);
    this.img_active_yes.active = isActive;
    this.img_active_no.active = !isActive;
  }

  #showLock(hero: petdata, need: number): void {
    const isOpen = hero.getAwake() >= need;
    const [before, after] = text(203691).split('{0}');
    this.text_lock.text = isOpen ? text(203925) : before;
    this.text_lock.color = isOpen ? colour.green : colour.cinnabar;
    this.node_awake.active = this.text_after.active = !isOpen;
    this.text_after.text = after;
    showAwake(this.node_awake, hero.baseQuality, need);
  }
}
