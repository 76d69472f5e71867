import { gathermanager } from '#battle/entry/gathermanager';
import type { lifebars } from '#battle/hud/lifebars';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Shows the life of a boss instead of the experience, as long as there is one; in several bars if the mode says so. */
export class bosslife extends basecomponent {
  node_hp!: Node;
  node_exp!: Node;
  life_boss!: lifebars;
  text_boss!: Label;

  override update(): void {
    const { battle } = gathermanager.instance;
    const boss = battle?.enemysystem.enemyList.find((monster) => monster.data.isBoss && !monster.isDead());
    this.node_hp.active = !!boss;
    this.node_exp.active = !boss && battle?.rules.drops !== 'none';
    if (!battle || !boss) return;
    const { curHp, hp } = boss.attrPart;
    this.text_boss.text = boss.data.row.monstername;
    this.life_boss.show(curHp, battle.rules.lifeBar, hp);
  }
}
