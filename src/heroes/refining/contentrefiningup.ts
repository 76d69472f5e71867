import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { isBodyFull } from '#heroes/hero/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pedestal } from '#ui/growth/pedestal';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The hero's body: five elements fill it, then it is quenched. */
export class contentrefiningup extends basepagecontent {
  pedestal_hero!: pedestal;
  node_hero!: Node;
  node_refiningeft!: Node;
  node_refiningpoint!: Node;
  node_refiningup!: Node;
  node_refiningpercent!: Node;
  node_refiningmax!: Node;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    this.addEvt(NET_EVT.PET_REFINING_POINT, () => this.pedestal_hero.grow());
    this.addEvt(NET_EVT.PET_REFINING_LV, ({ state }) => {
      if (state === 1) tipsmanager.instance.showTip('prefab/actor/refiningsuctips');
      this.pedestal_hero.grow();
    });
  }

  override redraw(): void {
    const hero = petmanager.instance.getOnePosPet()!;
    const isLast = !clientdb.instance.getBodyCfgByLv(hero.bodyLv + 1);
    const isFull = isBodyFull(hero);
    this.node_refiningeft.active = !isLast;
    this.node_refiningpoint.active = !isLast && !isFull;
    this.node_refiningup.active = this.node_refiningpercent.active = !isLast && isFull;
    this.node_refiningmax.active = isLast;
  }
}
