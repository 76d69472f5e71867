import type { BattleEnd } from '#battle/result/battleend';
import { resulttip } from '#battle/result/resulttip';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import { landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { goldbossmanager } from '#modes/goldboss/goldbossmanager';
import { burst } from '#ui/growth/burst';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/goldboss/goldbossendtips': goldbossendtips;
  }
}

/** Seconds in which the waves are counted up. */
const COUNTING = 0.9;

/** How many waves the line has held, and what that brought. */
export class goldbossendtips extends resulttip {
  node_land!: Node;
  node_hero!: Node;
  node_waves!: Node;
  node_record!: Node;
  text_waves!: Label;
  text_best!: Label;
  text_today!: Label;

  protected showEnd({ score = { value: 0, best: 0 }, chapter }: BattleEnd): void {
    const { value, best } = score;
    audiomanager.instance.stopBgMusic();
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShengLi);
    this.node_land.getComponent(landscape)!.show(chapter);
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    hero.setAnimation(1, 'win', false);
    const counted = { waves: 0 };
    const write = () => (this.text_waves.text = Math.round(counted.waves));
    write();
    tween(counted)
      .to(COUNTING, { waves: value }, { ease: 'quadOut', onStep: write })
      .call(() => this.#cheer(value > best))
      .start();
    this.settled();
  }

  #cheer(isRecord: boolean): void {
    this.node_waves.scale = 1.25;
    tween(this.node_waves).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
    if (!isRecord) return;
    this.node_record.active = true;
    this.node_record.scale = 2.6;
    tween(this.node_record)
      .to(0.25, { scale: 1 }, { ease: 'quadIn' })
      .call(() => burst(this.node_record, 560))
      .start();
  }

  protected override settled(): void {
    const { historyRecode, todayRecode } = goldbossmanager.instance;
    this.text_best.text = `${historyRecode}${text(422009)}`;
    this.text_today.text = `${todayRecode}${text(422009)}`;
  }
}
