import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Button } from '#engine/touch/button';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { equipmanager } from '#equipment/gear/equipmanager';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import type { gearfacts } from '#equipment/gear/training/gearfacts';
import { gearsteps } from '#equipment/gear/training/gearsteps';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import type { costlist } from '#ui/growth/costlist';
import { lacking, spendOn } from '#ui/growth/spend';
import { tipsmanager } from '#ui/popups/tipsmanager';

const { EQUIP_ENHANCE, EQUIP_ONEKEY_ENHANCE } = NET_EVT;
const db = clientdb.instance;
const equipment = equipmanager.instance;

/** Raises the slot's level for gold: once, ten times, or all slots together. */
export class layer_strong extends gearsteps {
  facts_piece!: gearfacts;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_one!: Button;
  btn_ten!: Button;
  btn_all!: Button;
  btn_master!: Button;

  override onLoad(): void {
    super.onLoad();
    for (const [button, times] of [[this.btn_one, 1] as const, [this.btn_ten, 10] as const]) {
      spendOn(button, {
        costs: () => Array.from({ length: times }, (_, i) => db.getEquipStrongCost(this.slot.level + i)).flat(),
        send: () => Server.Equip.enhance(this.slot.svrID, times),
        repeats: times === 1,
      });
    }
    spendOn(this.btn_all, {
      costs: () => {
        const slots = this.#affordable();
        return (slots.length ? slots : [this.slot]).flatMap(({ level }) => db.getEquipStrongCost(level));
      },
      send: () => Server.Equip.oneKeyEnhance(this.#affordable().map(({ svrID }) => svrID)),
      repeats: true,
    });
    this.onPress(this.btn_master, () => tipsmanager.instance.showEquipMasterTip(1, EQUIP_MASTER.STRONG));
    this.addEvt(EQUIP_ENHANCE, this.grew);
    this.addEvt(EQUIP_ONEKEY_ENHANCE, this.grew);
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { slot } = this;
    const { level } = slot;
    const most = equipment.getEquipMaxLevel();
    const isLast = level >= most || !db.getData('equiplevel')?.[level + 1];
    this.facts_piece.show(slot);
    const next = slot.getStrongAttrByLv(isLast ? level : level + 1);
    this.lv_changes.showChanges(this.getAttrList(slot.strongAttr, next), grew);
    this.showStep(isLast);
    if (!isLast) this.costs_step.show(db.getEquipStrongCost(level));
  }

  /** The slots for which the player can pay one more level: this one first, then from the lowest level up. */
  #affordable(): equipslotdata[] {
    const own = this.slot;
    const worn = equipment.equipSlotList.filter(({ equip }) => equip);
    worn.sort((a, b) => Number(b === own) - Number(a === own) || a.level - b.level || a.baseID - b.baseID);
    const reserved = new Map<number, number>();
    return worn.filter(({ level }) => !lacking(db.getEquipStrongCost(level), reserved));
  }
}
