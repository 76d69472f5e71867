import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { animalmanager } from '#growth/beasts/animalmanager';
import { animalsbagcell } from '#growth/beasts/bag/animalsbagcell';
import { battleplace } from '#growth/beasts/bag/battleplace';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basepagecontent } from '#ui/views/basepagecontent';

/** All beasts, and the two that stand beside the hero. */
export class contentbag extends basepagecontent {
  node_role!: Node;
  node_places!: Node;
  lv_list!: pxlistview;

  override onLoad(): void {
    super.onLoad();
    this.node_role.getComponent(rolemodel)!.showPlayer();
    this.addEvt(NET_EVT.ANIMAL_UPDATE_POS, () => this.#draw(true));
  }

  override redraw(): void {
    this.#draw(false);
  }

  #draw(moved: boolean): void {
    for (const place of this.node_places.children) place.getComponent(battleplace)!.show(moved);
    this.lv_list.show(animalmanager.instance.animalList, animalsbagcell, (cell, beast) => cell.setData(beast));
  }
}
