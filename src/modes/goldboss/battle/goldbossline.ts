import { gathermanager } from '#battle/entry/gathermanager';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { LINE } from '#modes/goldboss/battle/enemyaipart3';
import { goldbossfactory } from '#modes/goldboss/battle/goldbossfactory';
import { pictures } from '#modes/goldboss/pictures';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** With this number of coins left, or fewer, the number is red. */
const FEW = 5;

/** The line to be held: each beast that gets away knocks a coin out of it, and without coins it is lost. */
export class goldbossline extends basecomponent {
  node_coins!: Node;
  node_chest!: Node;
  node_count!: Node;
  text_count!: Label;
  #gone = 0;

  override onLoad(): void {
    super.onLoad();
    this.#count();
  }

  override update(): void {
    const factory = gathermanager.instance.battle?.factory;
    if (!(factory instanceof goldbossfactory)) return;
    const { escapes } = factory;
    for (; this.#gone < escapes.length; this.#gone++) this.#lose(escapes[this.#gone].x);
  }

  get #coins(): Node[] {
    return this.node_coins.children.filter(({ name }) => name === 'coin');
  }

  #count(): void {
    const left = this.#coins.length;
    this.text_count.text = `${left}/${this.node_coins.children.length}`;
    this.text_count.color = left <= FEW ? 0xff7a66 : colour.straw;
  }

  /** The coin nearest to `x` flies off. */
  #lose(x: number): void {
    const coins = this.#coins;
    const [coin] = coins.sort((a, b) => Math.abs(a.x - x) - Math.abs(b.x - x));
    if (!coin) return;
    coin.name = 'gap';
    coin.getComponent(Sprite)!.picture = pictures.gap;
    coin.scale = 1.7;
    tween(coin).to(0.3, { scale: 1 }, { ease: 'backOut' }).start();
    const flown = this.node.add(sprite('', pictures.coin, { at: [coin.x, LINE], size: [46, 46] }));
    tween(flown)
      .to(0.25, { y: LINE + 90, scale: 1.5, angle: 300 }, { ease: 'quadOut' })
      .to(0.4, { x: coin.x + (coin.x < 0 ? -70 : 70), y: LINE - 260, angle: 900, opacity: 0 }, { ease: 'quadIn' })
      .call(() => flown.destroy())
      .start();
    this.#count();
    for (const [node, scale] of [
      [this.node_count, 1.35],
      [this.node_chest, 0.86],
    ] as const) {
      stopTweens(node);
      node.scale = scale;
      tween(node)
        .to(0.3, { scale: node === this.node_chest ? 0.8 : 1 }, { ease: 'backOut' })
        .start();
    }
    gathermanager.instance.battle!.eftsystem.playSound('battle', 'escape');
  }
}
