import type { Node } from '#engine/node';
import { ProgressBar } from '#engine/picture/progressbar';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Pictures of the last bar, and of the others in turn. */
const [LAST, EVEN, ODD] = ['ui/bar/red', 'ui/bar/gold', 'ui/bar/purple'];
const lookOf = (bars: number) => (bars <= 1 ? LAST : bars % 2 ? ODD : EVEN);

/** Shows a life as several bars of the same size; the next one lies behind the current one. */
export class lifebars extends basecomponent {
  img_next!: Sprite;
  img_spark!: Sprite;
  bar_life!: ProgressBar;
  text_bars!: Label;
  #bars = 0;

  /** `each`: life per bar; 0: a single bar, without a counter. */
  show(life: number, each: number, whole = each): void {
    const size = each || whole;
    const bars = Math.ceil(life / size);
    const { bar_life: bar } = this;
    const share = bars ? life / size - (bars - 1) : 0;
    this.text_bars.text = each ? `x${bars}` : '';
    this.img_next.active = bars > 1;
    this.img_next.picture = lookOf(bars - 1);
    bar.bar!.getComponent(Sprite)!.picture = lookOf(bars);
    bar.progress = share;
    this.img_spark.active = each > 0 && share > 0 && share < 1;
    this.img_spark.node.x = bar.node.width * (share - 0.5);
    if (bars < this.#bars) this.#break();
    this.#bars = bars;
  }

  /** Another bar is empty: the counter jumps. */
  #break(): void {
    const { node } = this.text_bars;
    stopTweens(node);
    node.scale = 1.7;
    tween(node).to(0.35, { scale: 1 }, { ease: 'backOut' }).start();
  }
}

fieldTypes.life = lifebars;

interface Size extends Omit<Place, 'size'> {
  width: number;
  height: number;
  fontSize?: number;
}

/** Named `life_...` it fills the field of the same name. */
export const lifeBars = (name: string, { width, height, fontSize = 22, ...place }: Size): Node => {
  const inside = [width - 8, height - 8] as const;
  return nested(
    name,
    () =>
      node(
        'lifebars',
        { size: [width, height], with: part(lifebars) },
        sprite('', 'ui/bar/back', { size: [width, height] }),
        sprite('img_next', EVEN, { size: inside }),
        node(
          'bar_life',
          { size: inside, with: part(ProgressBar) },
          sprite('bar', LAST, { at: [-inside[0] / 2, 0], anchor: [0, 0.5], size: inside }),
        ),
        sprite('img_spark', 'effect/glow', { size: [1.2 * height, 2.2 * height], color: 0xfff0d0 }),
        nightText('text_bars', '', { at: [width / 2 - 16, 0], anchor: [1, 0.5], fontSize, bold: true }),
      ),
    place,
  );
};
