import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { type Cost, costs } from '#data/tools/costs';
import type { Label } from '#engine/text/label';
import { beaststep } from '#growth/beasts/training/beaststep';
import { Server } from '#net/link/csdefmanager';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

const db = clientdb.instance;

/** Raises a beast's level, as far as its star allows. */
export class contentlvup extends beaststep {
  txt_lv!: Label;
  txt_skilldesc!: Label;
  protected override readonly answer = NET_EVT.ANIMAL_UPGRADE;

  protected override change(): AttributeChange {
    const { effectType, effectValueGrow } = this.beast.getBase();
    const cur = this.beast.levelAttr[`ATTR_${effectType}`];
    return { type: effectType, cur, next: cur + effectValueGrow };
  }

  protected override price(): Cost[] {
    const { level, starMaxLv } = this.beast;
    return level < starMaxLv ? costs(db.getAnlLvCfgByLv(level + 1), 'costId#', 'costNum#', 2) : [];
  }

  protected override send(): boolean {
    return Server.Animal.upgrade(this.beast.baseID);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { level, starMaxLv, curSkillId } = this.beast;
    this.txt_lv.text = `${level}/${starMaxLv}`;
    this.txt_skilldesc.text = db.getData('skill')![curSkillId].desc;
  }
}
