import type { BattleEnd } from '#battle/result/battleend';
import { resulttip } from '#battle/result/resulttip';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { worldbossmanager } from '#modes/worldboss/worldbossmanager';
import { lateFoe } from '#ui/skeletons/latemodel';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/worldboss/worldbosswintip': worldbosswintip;
  }
}

/** Seconds in which the damage is counted up. */
const COUNTING = 1.1;

/** What the hero did to the world boss, and what that brought. */
export class worldbosswintip extends resulttip {
  node_land!: Node;
  node_boss!: Node;
  node_hero!: Node;
  text_damage!: Label;
  text_total!: Label;

  protected showEnd({ score = { value: 0, best: 0 }, chapter }: BattleEnd): void {
    audiomanager.instance.stopBgMusic();
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShengLi);
    this.node_land.getComponent(landscape)!.show(chapter);
    lateFoe(this.node_boss).show('boss/torch');
    this.node_boss.scaleX *= -1;
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    hero.setAnimation(1, 'win', false);
    const counted = { damage: 0 };
    const write = () => (this.text_damage.text = commontool.instance.intToString(Math.round(counted.damage)));
    write();
    tween(counted)
      .to(COUNTING, { damage: score.value }, { ease: 'quadOut', onStep: write })
      .call(() => this.#cheer())
      .start();
    this.text_total.text = commontool.instance.intToString(score.best + score.value);
  }

  #cheer(): void {
    const { node } = this.text_damage;
    node.scale = 1.25;
    tween(node).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
  }

  /** Since he rose. */
  protected override settled(): void {
    const total = worldbossmanager.instance.getTotalDamage();
    if (total) this.text_total.text = commontool.instance.intToString(total);
  }
}
