import { clientdb } from '#data/tables/clientdb';
import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Ride } from '#growth/mounts/rides';
import { changeList, type changelist } from '#ui/attributes/changelist';
import { colour, largeGoldButton, nightText, paperTitle } from '#ui/blocks';
import { costList, type costlist } from '#ui/growth/costlist';
import { reachedTop } from '#ui/growth/reachedtop';
import { spendOn } from '#ui/growth/spend';
import { basepagecontent } from '#ui/views/basepagecontent';

const db = clientdb.instance;

/** The level of a mount or of wings. */
export class ridelevel extends basepagecontent {
  text_lv!: Label;
  text_title_2!: Label;
  text_value_2!: Label;
  lv_changes!: changelist;
  costs_step!: costlist;
  btn_confirem!: Button;
  node_step!: Node;
  node_max!: Node;
  ride!: Ride;

  override onLoad(): void {
    super.onLoad();
    const { manager, upgrade, leveled } = this.ride;
    const [[type, value] = []] = Object.entries(manager.getStaticAttr());
    if (type) {
      this.text_title_2.text = db.getEffectTypeStr(Number(type));
      this.text_value_2.text = db.getAttrChangeStr(Number(type), value!);
    }
    spendOn(this.btn_confirem, {
      costs: () => manager.getLevelCost(),
      send: upgrade,
      repeats: true,
    });
    this.addEvt(leveled, () => this.#draw(true));
  }

  override redraw(): void {
    this.#draw(false);
  }

  #draw(grew: boolean): void {
    const { manager } = this.ride;
    const level = manager.getLevel();
    const isOpen = manager.isOpenLevel();
    this.text_lv.text = `${level}/${manager.getMaxLevel()}`;
    const [now, next] = [level, isOpen ? level + 1 : level].map((at) => manager.getAttrByLevel(at));
    this.lv_changes.showChanges(this.getAttrList(now, next), grew);
    this.node_step.active = isOpen;
    this.node_max.active = !isOpen;
    if (isOpen) this.costs_step.show(manager.getLevelCost());
  }
}

export const rideLevel = (name: string, ride: Ride): Node =>
  node(
    name,
    { with: part(ridelevel, { ride }) },
    node(
      'node_stage',
      {},
      sprite(
        '',
        'ui/pill/dark',
        { at: [0, 112], size: [400, 44] },
        row(
          '',
          { size: [0, 40], spacingX: 10 },
          nightText('text_title_1', ride.texts + 5, { fontSize: 24 }),
          nightText('text_lv', '', { fontSize: 26, bold: true, color: colour.straw }),
          node('', { size: [16, 0] }),
          nightText('text_title_2', '', { fontSize: 24 }),
          nightText('text_value_2', '', { fontSize: 26, bold: true, color: colour.straw }),
        ),
      ),
    ),
    paperTitle('text_title', ride.texts + 6, { at: [0, -118] }),
    changeList('lv_changes', { at: [0, -246] }),
    node(
      'node_step',
      {},
      paperTitle('text_costs', ride.texts + 7, { at: [0, -380] }),
      costList('costs_step', { at: [0, -444] }),
      largeGoldButton('btn_confirem', ride.texts + 9, { at: [0, -560] }),
    ),
    reachedTop(ride.texts + 8),
  );
