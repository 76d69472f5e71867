import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { equipdata } from '#equipment/gear/equipdata';
import { gearsteps } from '#equipment/gear/training/gearsteps';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';

const db = clientdb.instance;

/** Raises the quality of the piece itself, and with it all that it carries. */
export class layer_purify extends gearsteps {
  icon_now!: c_icon;
  icon_next!: c_icon;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_ok!: Button;
  btn_master!: Button;

  override onLoad(): void {
    super.onLoad();
    for (const icon of [this.icon_now, this.icon_next]) icon.setNoClicking();
    spendOn(this.btn_ok, {
      costs: () => this.#costs(),
      send: () => Server.Equip.advance(this.piece.getID()),
    });
    this.onPress(this.btn_master, () => tipsmanager.instance.showEquipMasterTip(1, EQUIP_MASTER.QUALITY));
    this.addEvt(NET_EVT.EQUIP_ADVANCE, this.grew);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { piece } = this;
    const isLast = !db.getData('equipquality')?.[piece.type]?.[piece.qualityLevel + 1];
    const next = isLast ? piece : purer(piece);
    for (const [icon, shown] of [[this.icon_now, piece] as const, [this.icon_next, next] as const]) {
      icon.setItem(shown);
      icon.setEquipUpQuality();
    }
    const [now, then] = [piece.qualityAttr, next.qualityAttr];
    const changes = [
      ...this.getAttrList(now.baseAttr, then.baseAttr, piece.baseAttr).map((change) => ({ change, kind: 1 })),
      ...now.extAttr.map(({ type, value }, i) => ({
        change: { type, cur: value, next: then.extAttr[i]?.value ?? 0 },
        kind: 2,
      })),
    ];
    let counts = grew;
    this.lv_changes.show(changes, eftchangecell, (row, { change, kind }) => {
      row.setType(kind, isLast);
      row.setData(change, counts);
    });
    counts = false;
    this.showStep(isLast);
    if (!isLast) this.costs_step.show(this.#costs());
  }

  #costs() {
    return db.getEquipQualityCost(this.piece.type, this.piece.qualityLevel, this.piece.equipGrade);
  }
}

/** A preview of the piece after the next step. */
function purer(piece: equipdata): equipdata {
  const preview = new equipdata(piece.getData().id);
  preview.setData(0, { ...piece.getData(), quality: piece.qualityLevel + 1 });
  preview.equipSlotData = piece.equipSlotData;
  return preview;
}
