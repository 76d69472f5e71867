import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { bondfaces } from '#heroes/bonds/bondfaces';
import { type Bond, bondText } from '#heroes/bonds/bonds';
import type { petdata } from '#heroes/hero/petdata';
import { basecomponent } from '#ui/nodes/basecomponent';

/** A bond to choose for a roll: as it is, and as it was rolled. */
export class cell_jiban2 extends basecomponent {
  text_name!: Label;
  faces_now!: bondfaces;
  text_now!: Label;
  img_arrow!: Sprite;
  node_rolled!: Node;
  faces_rolled!: bondfaces;
  text_rolled!: Label;
  img_gou!: Sprite;

  setData(hero: petdata, bond: Bond, isSelected: boolean): void {
    const members = (others: readonly number[]) => [hero.getBase().ID, ...others];
    this.text_name.text = bond.name;
    this.faces_now.show(members(bond.pet1), false);
    this.text_now.text = bondText(bond.pet1);
    this.img_gou.active = isSelected;
    this.img_arrow.active = this.node_rolled.active = bond.pet2.length > 0;
    if (!bond.pet2.length) return;
    this.faces_rolled.show(members(bond.pet2), false);
    this.text_rolled.text = bondText(bond.pet2);
  }
}
