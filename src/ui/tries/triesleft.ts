import { Layout } from '#engine/layout/layout';
import type { Node } from '#engine/node';
import { fieldTypes, label, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { buyTries, type Tries } from '#ui/tries/tries';

/** Shows how many tries are left, with a button to buy more; `triesLeft` builds it. */
export class triesleft extends basecomponent {
  text_left!: Label;
  btn_more!: Button;
  #tries!: Tries;

  override onLoad(): void {
    super.onLoad();
    this.btn_more.onClick(() => buyTries(this.#tries));
  }

  show(tries: Tries): void {
    this.#tries = tries;
    this.redraw();
  }

  override redraw(): void {
    const { left, most, sale } = this.#tries;
    this.text_left.text = most ? `${left()}/${most()}` : left();
    const isFull = sale?.several && most && left() >= most();
    this.btn_more.active = !!sale && !isFull;
    this.btn_more.node.opacity = sale && sale.left() > 0 ? 255 : 100;
  }
}

fieldTypes.tries = triesleft;

const letters = { fontSize: 24, color: colour.cream } as const;

/** As wide as its text. Named `tries_...` it fills the field of the same name. */
export function triesLeft(name: string, words: string | number, place: Place = {}): Node {
  const tree = () =>
    sprite(
      name,
      'ui/pill/dark',
      {
        size: [0, 46],
        with: [part(Layout, { type: 'row', resize: 'container', left: 22, right: 22 }), part(triesleft)],
      },
      label('', words, letters),
      label('text_left', '', { ...letters, bold: true }),
      node(
        'btn_more',
        { size: [72, 80], with: part(Button) },
        sprite('plus', 'ui/mark/plus', { at: [8, 0], size: [34, 34] }),
      ),
    );
  return nested(name, tree, place);
}
