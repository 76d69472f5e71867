import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { EQUIP_MASTER } from '#equipment/gear/bonuses';
import { equipmanager } from '#equipment/gear/equipmanager';
import { equipmastercell } from '#equipment/gear/training/equipmastercell';
import { effectsOf } from '#heroes/power/attributes';
import type { changelist } from '#ui/attributes/changelist';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { basetip } from '#ui/popups/basetip';
import { systemmanager } from '#ui/systems/systemmanager';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/equipmastertip': equipmastertip;
  }
}

/** Masters with a tab: kind, name, and the row of `systemopen` that unlocks them. */
const MASTERS = [
  { kind: EQUIP_MASTER.STRONG, name: 203643 },
  { kind: EQUIP_MASTER.STAR, name: 203645, opens: 120005 },
  { kind: EQUIP_MASTER.SOUL, name: 411134, opens: 120004 },
] as const;

/** What the first four pieces give together, and how far each is from the next stage. */
export class equipmastertip extends basetip {
  tabs_kinds!: c_uitablist;
  node_pieces!: Node;
  text_now!: Label;
  text_next!: Label;
  node_next!: Node;
  lv_effects!: changelist;
  btn_ok!: Button;

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.onPress(this.btn_ok, () => this.hide());
    const systems = systemmanager.instance;
    this.tabs_kinds.setTabTitleList(
      MASTERS.map(({ name }) => text(101262) + text(name)),
      0,
      MASTERS.map((master) => ('opens' in master ? systems.getSystemOpenByLevel(master.opens) : 1)),
    );
    this.tabs_kinds.setTabClickFunc((index) => this.#show(index));
  }

  override receive({ type }: { pos: number; type: EQUIP_MASTER }): void {
    this.tabs_kinds.gotoTab(
      Math.max(
        0,
        MASTERS.findIndex(({ kind }) => kind === type),
      ),
    );
  }

  #show(index: number): void {
    const { kind, name } = MASTERS[index];
    const level = equipmanager.instance.getMasterLevels()[kind];
    const rows = clientdb.instance.getData('equipmaster')?.[kind];
    const [now, next] = [rows?.[level], rows?.[level + 1]];
    const target = (next ?? now)?.level ?? 1;
    for (const [i, cell] of this.node_pieces.parts(equipmastercell).entries()) {
      cell.setData(equipmanager.instance.getEquipBySlotIdx(i + 1), kind, name, target);
    }
    this.text_now.text = text(204276, text(name), level);
    this.text_next.text = text(204276, text(name), level + 1);
    this.node_next.active = !!next;
    const [has, gets] = [effectsOf(now), effectsOf(next)];
    const effects = Object.keys({ ...has, ...gets }).map(Number);
    this.lv_effects.show(effects, eftchangecell, (row, type) => {
      row.setType(next ? 0 : 3);
      row.setData({ type, cur: has[type], next: gets[type] });
    });
  }
}
