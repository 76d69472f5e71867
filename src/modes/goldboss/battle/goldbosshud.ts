import { goldMight } from '#assets/res/config/balance/goldbeasts';
import { gathermanager } from '#battle/entry/gathermanager';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The countdown to the next wave begins when this is left, ms. */
const SOON = 12_000;

/** The wave, how long it has, the best one before this battle, and what gold does for the hero. */
export class goldbosshud extends basecomponent {
  node_wave!: Node;
  node_record!: Node;
  text_wave!: Label;
  text_next!: Label;
  text_best!: Label;
  text_coins!: Label;
  text_might!: Label;
  node_might!: Node;
  bar_wave!: ProgressBar;
  #wave = 0;
  #coins = 0;

  override update(): void {
    const { battle } = gathermanager.instance;
    const factory = battle?.factory;
    if (!(factory instanceof goldbossfactory)) return;
    const { wave, best, gameTime, waveTime, curWave } = factory;
    if (wave !== this.#wave) this.#show(wave, best);
    const now = battle!.state.battleTime * 1000;
    const end = waveTime[curWave] ?? now;
    const left = Math.max(0, end - now);
    this.bar_wave.progress = 1 - left / Math.max(1, end - gameTime);
    this.text_next.text = left > SOON ? '击败头领，下一波随即来袭' : `下一波 ${Math.ceil(left / 1000)}秒`;
    this.text_coins.text = battle!.state.gold;
    this.#strengthen(battle!.rolesystem.getMyRole()?.buffPart.count(goldMight.buff) ?? 0);
  }

  /** Shows how much the coins strengthen the hero at the moment. */
  #strengthen(coins: number): void {
    if (coins === this.#coins) return;
    const isMore = coins > this.#coins;
    this.#coins = coins;
    this.text_might.text = coins ? `伤害+${(coins * goldMight.share) / 100}%` : '';
    if (!isMore) return;
    stopTweens(this.node_might);
    this.node_might.scale = 1.3;
    tween(this.node_might).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
  }

  #show(wave: number, best: number): void {
    this.#wave = wave;
    this.text_wave.text = text(422019, wave);
    this.text_best.text = best ? `${text(422002)}${best}${text(422009)}` : '';
    this.node_wave.scale = 1.5;
    tween(this.node_wave).to(0.35, { scale: 1 }, { ease: 'backOut' }).start();
    if (!best || wave <= best || this.node_record.active) return;
    // The stamp of a new record, once a battle.
    this.node_record.active = true;
    this.node_record.scale = 2.4;
    tween(this.node_record).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
    gathermanager.instance.battle!.eftsystem.playSound('battle', 'treasure');
  }
}
