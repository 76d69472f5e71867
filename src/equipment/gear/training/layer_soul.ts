import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { autopress } from '#equipment/gear/training/autopress';
import { gearsteps } from '#equipment/gear/training/gearsteps';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import type { costlist } from '#ui/growth/costlist';
import { spendOn } from '#ui/growth/spend';

const db = clientdb.instance;

/** Raises the soul level of the slot; some levels give the piece's frame another colour. */
export class layer_soul extends gearsteps {
  text_level!: Label;
  text_now!: Label;
  text_next!: Label;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_ok!: Button;
  btn_oneKey!: Button;
  #steps!: autopress;

  override onLoad(): void {
    super.onLoad();
    spendOn(this.btn_ok, {
      costs: () => db.getEquipSoulCost(this.slot.baseID, this.slot.soullevel),
      send: () => Server.Equip.soulUp(this.slot.svrID),
    });
    this.#steps = new autopress(this, this.btn_ok);
    this.onPress(this.btn_oneKey, () => this.#steps.start());
    this.addEvt(NET_EVT.ERROR_CODE, () => this.#steps.stop());
    this.addEvt(NET_EVT.EQUIP_SOUL, () => {
      this.#steps.answered();
      this.grew();
    });
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { slot } = this;
    const { baseID, soullevel: level } = slot;
    const rows = db.getData('equipsoul')?.[baseID];
    const isLast = !rows?.[level + 1];
    const change = db.getNextSoulLockEftCfg(baseID, level);
    this.text_level.text = level;
    this.text_now.text = rows?.[level]?.buffDesc || text(411160);
    this.text_next.text = change ? `${change.buffDesc} ${text(411158, change.soulLv)}` : text(411159);
    this.lv_changes.showChanges(
      this.getAttrList(slot.soulAttr, slot.getSoulAttrByLv(isLast ? level : level + 1)),
      grew,
    );
    this.showStep(isLast);
    if (isLast) this.#steps.stop();
    else this.costs_step.show(db.getEquipSoulCost(baseID, level));
  }
}
