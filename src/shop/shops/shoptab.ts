import type { Row } from '#data/tables/tables';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { colour, nightText } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';

/** The way to one of the shops. */
export class shoptab extends basecomponent {
  img_shop!: Sprite;
  text_name!: Label;
  node_chosen!: Node;

  show({ icon, name }: Row<'shopmain'>, isChosen: boolean, choose: () => void): void {
    this.img_shop.picture = `plate/${icon}@${isChosen ? 5 : 3}`;
    this.text_name.text = name;
    this.text_name.color = isChosen ? colour.straw : colour.cream;
    this.node_chosen.active = isChosen;
    this.onPress(this.node, choose);
  }
}

export const shopTab = (): Node =>
  node(
    'shoptab',
    { size: [112, 124], with: [part(Button), part(shoptab)] },
    sprite('node_chosen', 'effect/glow', { at: [0, 16], size: [112, 112], color: colour.gold }),
    sprite('img_shop', '', { at: [0, 16], size: [78, 78] }),
    nightText('text_name', '', { at: [0, -42], size: [112, 30], fontSize: 22, bold: true }),
  );
