import { gathermanager } from '#battle/mainline/gathermanager';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The last bar, and those above it by turns. */
const [LAST, EVEN, ODD] = ['ui/bar/red', 'ui/bar/gold', 'ui/bar/purple'];
const lookOf = (bars: number) => (bars <= 1 ? LAST : bars % 2 ? ODD : EVEN);

/** The life of a boss, in the place of the experience as long as one lives; in many bars where the mode says so. */
export class bosslife extends basecomponent {
  node_hp!: Node;
  node_exp!: Node;
  bar_hp!: ProgressBar;
  img_nexthpbar!: Sprite;
  text_hp!: Label;
  text_boss!: Label;

  override update(): void {
    const { battle } = gathermanager.instance;
    const boss = battle?.enemysystem.enemyList.find((monster) => monster.data.isBoss && !monster.isDead());
    this.node_hp.active = !!boss;
    this.node_exp.active = !boss;
    if (!battle || !boss) return;
    const { curHp, hp } = boss.attrPart;
    const { lifeBar } = battle.rules;
    const each = lifeBar || hp;
    const bars = Math.ceil(curHp / each);
    this.text_boss.text = boss.data.row.monstername;
    this.text_hp.text = lifeBar ? `x${bars}` : '';
    this.img_nexthpbar.active = bars > 1;
    this.img_nexthpbar.picture = lookOf(bars - 1);
    this.bar_hp.bar!.getComponent(Sprite)!.picture = lookOf(bars);
    this.bar_hp.progress = curHp / each - (bars - 1);
  }
}
