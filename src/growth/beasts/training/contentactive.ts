import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Cost } from '#data/tools/costs';
import type { Label } from '#engine/text/label';
import { beaststep } from '#growth/beasts/training/beaststep';
import { Server } from '#net/link/csdefmanager';
import type { AttributeChange } from '#ui/attributes/eftchangecell';

/** Activates a beast, which costs pieces of it. */
export class contentactive extends beaststep {
  txt_skilldesc!: Label;
  protected override readonly answer = NET_EVT.ANIMAL_ACTIVE;

  protected override change(): AttributeChange {
    const { effectType, effectValueBase } = this.beast.getBase();
    return { type: effectType, cur: 0, next: effectValueBase };
  }

  protected override price(): Cost[] {
    return [{ itemId: this.beast.picesId, need: this.beast.getBase().piecesNum }];
  }

  protected override send(): boolean {
    return Server.Animal.active(this.beast.baseID);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    this.txt_skilldesc.text = clientdb.instance.getData('skill')![this.beast.curSkillId].desc;
  }
}
