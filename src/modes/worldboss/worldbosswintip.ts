import type { BattleEnd } from '#battle/result/battleend';
import { scoretip } from '#battle/result/scoretip';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { lateFoe } from '#ui/skeletons/latemodel';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/worldboss/worldbosswintip': worldbosswintip;
  }
}

/** What the hero did to the world boss, and what that brought. */
export class worldbosswintip extends scoretip {
  node_boss!: Node;
  text_total!: Label;

  protected override showEnd(end: BattleEnd): void {
    super.showEnd(end);
    lateFoe(this.node_boss).show('boss/torch');
    this.node_boss.scaleX *= -1;
    const { value = 0, best = 0 } = end.score ?? {};
    this.text_total.text = commontool.instance.intToString(best + value);
  }

  /** All the damage that the player has done since the boss rose. */
  protected override settled(): void {
    const total = worldbossmanager.instance.getTotalDamage();
    if (total) this.text_total.text = commontool.instance.intToString(total);
  }
}
