import { gathermanager } from '#battle/entry/gathermanager';
import type { lifebars } from '#battle/hud/lifebars';
import { commontool } from '#data/tools/commontool';
import type { Label } from '#engine/text/label';
import { worldbossfactory } from '#modes/worldboss/worldbossfactory';
import { bossTitle } from '#modes/worldboss/worldbossmanager';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** How fast the shown damage follows the real one: the part of the difference that it makes up in a second. */
const PACE = 7;
/** The time turns red when this is left, in seconds. */
const LATE = 10;

/** The damage done by the hero, the life that the boss has left, and the time. */
export class worldbosshud extends basecomponent {
  life_boss!: lifebars;
  text_boss!: Label;
  text_damage!: Label;
  text_time!: Label;
  #shown = 0;

  override onLoad(): void {
    super.onLoad();
    this.text_boss.text = bossTitle();
  }

  override update(dt: number): void {
    const { battle } = gathermanager.instance;
    const factory = battle?.factory;
    if (!battle || !(factory instanceof worldbossfactory)) return;
    const { boss, damage, left } = factory;
    if (boss) this.life_boss.show(boss.attrPart.curHp, battle.rules.lifeBar);
    this.#shown += (damage - this.#shown) * Math.min(1, PACE * dt);
    this.text_damage.text = commontool.instance.intToString(Math.round(this.#shown));
    this.text_time.text = commontool.instance.formatclock(Math.ceil(left), 2)!;
    this.text_time.color = left <= LATE ? colour.loss : colour.cream;
  }
}
