import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { RATES } from '#equipment/special/effects';
import { specialequipmanager } from '#equipment/special/specialequipmanager';
import { starskill } from '#equipment/special/starskill';
import type { petdata } from '#heroes/hero/petdata';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { basepagecontent } from '#ui/views/basepagecontent';

/** Description, attributes and skills of special equipment. */
export class layer_specialequipinfo extends basepagecontent {
  node_attr!: Node;
  node_skill!: Node;
  text_desc!: Label;
  #hero!: petdata;

  override updatePage(hero: petdata): void {
    this.#hero = hero;
    this.redraw();
  }

  override redraw(): void {
    const db = clientdb.instance;
    const hero = this.#hero;
    const attributes = specialequipmanager.instance.getAttr(hero);
    const value = (type: number) => db.getAttrChangeStr(type, attributes[`ATTR_${type}`]);
    for (const [i, [type, rate]] of Object.entries(RATES).entries()) {
      const row = this.node_attr.children[i].getComponent(eftchangecell)!;
      row.setType(3);
      row.setShowData(Number(type), `${value(Number(type))} +${value(rate)}`, '');
    }
    const skills = specialequipmanager.instance.getActiveSkillCfg(hero);
    for (const [i, slot] of this.node_skill.parts(starskill).entries()) slot.show(skills[i]);
    this.text_desc.text = hero.getBase().specialEquip_desc;
  }
}
