import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import type { equipslotdata } from '#equipment/gear/equipslotdata';
import { autopress } from '#equipment/gear/training/autopress';
import { gearsteps } from '#equipment/gear/training/gearsteps';
import { Server } from '#net/link/csdefmanager';
import type { eftchangecell } from '#ui/attributes/eftchangecell';
import { caption } from '#ui/blocks';
import { lacking, spendOn } from '#ui/growth/spend';
import { c_costitem } from '#ui/icons/c_costitem';
import { fillBar } from '#ui/nodes/fillbar';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';
import { tipsmanager } from '#ui/popups/tipsmanager';

const db = clientdb.instance;
const percent = (share = 0) => `${share / 100}%`;

/** Another star for the slot: each try takes one of the materials; a failed one raises the luck. */
export class layer_risestar extends gearsteps {
  eft_bonus!: eftchangecell;
  bar_luck!: ProgressBar;
  text_luck!: Label;
  text_chance!: Label;
  node_stars!: Node;
  node_costs!: Node;
  btn_ok!: Button;
  btn_oneKey!: Button;
  btn_master!: Button;
  /** Place of the chosen material, -1 without one. */
  #chosen = -1;
  #tries!: autopress;

  override onLoad(): void {
    super.onLoad();
    for (const [i, cell] of this.#cells.entries()) {
      cell.setCallBack(() => this.#choose(i === this.#chosen ? -1 : i));
    }
    spendOn(this.btn_ok, {
      allowed: () => {
        if (!this.#costs[this.#chosen]) tipsmanager.instance.flyMsg(text(411130));
        return !!this.#costs[this.#chosen];
      },
      costs: () => [this.#costs[this.#chosen]],
      send: () => Server.Equip.star(this.slot.svrID, this.#chosen + 1),
    });
    this.#tries = new autopress(this, this.btn_ok, (runs) => {
      this.btn_ok.active = !runs;
      caption(this.btn_oneKey, text(runs ? 411131 : 411126));
    });
    this.onPress(this.btn_oneKey, () => {
      if (this.#tries.runs) this.#tries.stop();
      else this.#tries.start();
    });
    this.onPress(this.btn_master, () => tipsmanager.instance.showEquipMasterTip(1, EQUIP_MASTER.STAR));
    this.addEvt(NET_EVT.ERROR_CODE, () => this.#tries.stop());
    this.addEvt(NET_EVT.EQUIP_STAR, ({ state }) => {
      this.#tries.answered();
      if (state === 1) this.#tries.stop();
      this.grew();
    });
  }

  override onDisable(): void {
    this.#tries.stop();
  }

  /** New data of the same slot change neither the chosen material nor the automatic tries. */
  override updatePage(slot: equipslotdata): void {
    const isOther = slot !== this.slot;
    if (isOther) this.#tries.stop();
    super.updatePage(slot);
    if (!isOther) return;
    // It begins with a material of which there is enough.
    const covered = this.#costs.findIndex((cost) => lacking([cost]) === undefined);
    this.#choose(Math.max(0, covered));
  }

  protected override draw(grew: boolean): void {
    super.draw(grew);
    const { baseID, star, luck } = this.slot;
    const rows = db.getData('equipstar')?.[baseID];
    const next = rows?.[star + 1];
    const bonus = rows?.[star]?.equipBaseEffect;
    this.eft_bonus.setType(next ? 0 : 3);
    this.eft_bonus.setShowData(text(411128), percent(bonus), percent(next?.equipBaseEffect ?? bonus));
    for (const [i, mark] of this.node_stars.children.entries()) {
      replaceSpriteFrame(mark, i < star ? 'ui/star/5' : 'ui/star/off');
    }
    const share = next ? Math.min(1, luck / next.bless) : 1;
    this.text_luck.text = next ? `${luck}/${next.bless}` : '';
    fillBar(this.bar_luck, share);
    this.showStep(!next);
    const costs = this.#costs;
    for (const [i, cell] of this.#cells.entries()) {
      cell.active = !!costs[i];
      if (cell.active) cell.setData(costs[i]);
      cell.node.x = 150 * (i - (costs.length - 1) / 2);
    }
    this.#choose(this.#chosen);
  }

  get #cells(): c_costitem[] {
    return this.node_costs.parts(c_costitem);
  }

  get #costs() {
    return db.getEquipStarCost(this.slot.baseID, this.slot.star);
  }

  #choose(chosen: number): void {
    this.#chosen = chosen;
    for (const [i, cell] of this.#cells.entries()) cell.setSelect(i === chosen);
    const next = db.getData('equipstar')?.[this.slot.baseID]?.[this.slot.star + 1];
    const chance = next?.[`successPer${chosen + 1}` as 'successPer1'] ?? 0;
    this.text_chance.text = next ? text(411129, chance / 100) : '';
  }
}
