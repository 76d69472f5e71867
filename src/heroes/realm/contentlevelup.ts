import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import { realmStage } from '#heroes/hero/nextstep';
import { petmanager } from '#heroes/hero/petmanager';
import { rolemodel } from '#main/rolemodel/rolemodel';
import type { pedestal } from '#ui/growth/pedestal';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

/** The hero's way through the realms: steps, breakthroughs and tribulations, each in its turn. */
export class contentlevelup extends basepagecontent {
  pedestal_hero!: pedestal;
  node_hero!: Node;
  node_path!: Node;
  node_storm!: Node;
  node_breakAttr!: Node;
  node_lvup!: Node;
  node_break!: Node;
  node_through!: Node;
  node_lvpercent!: Node;
  node_showAttr!: Node;
  node_lvmax!: Node;

  override onLoad(): void {
    super.onLoad();
    this.node_hero.getComponent(rolemodel)!.showPlayer();
    for (const event of [NET_EVT.PET_UPGRADE, NET_EVT.PET_BREAK]) {
      this.addEvt(event, () => this.pedestal_hero.grow());
    }
    this.addEvt(NET_EVT.PET_THROUGH, ({ state }) =>
      tipsmanager.instance.showTip(state === 0 ? 'prefab/actor/throughsuctips' : 'prefab/actor/throughfailtips'),
    );
  }

  override redraw(): void {
    const stage = realmStage(petmanager.instance.getOnePosPet()!);
    const isAtGate = stage === 'break' || stage === 'through';
    this.node_path.active = !isAtGate;
    this.node_breakAttr.active = isAtGate;
    this.node_storm.active = this.node_through.active = stage === 'through';
    this.node_lvup.active = stage === 'step';
    this.node_break.active = stage === 'break';
    this.node_lvpercent.active = this.node_showAttr.active = stage !== 'max';
    this.node_lvmax.active = stage === 'max';
  }
}
