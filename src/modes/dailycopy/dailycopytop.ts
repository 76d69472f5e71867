import type { Row } from '#data/tables/tables';
import { button } from '#engine/build';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import { label, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { dailycopymanager } from '#modes/dailycopy/dailycopymanager';
import { colour, tag } from '#ui/blocks';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';

const CHOSEN = 0x8a2f1c;
const copies = dailycopymanager.instance;

/** One of the copies, shown by the material that it gives. */
export class dailycopytop extends basecomponent {
  node_glow!: Node;
  img_bg!: Sprite;
  icon_goods!: c_icon;
  text_name!: Label;
  node_wanted!: Node;

  /** `isWanted`: the hero needs its material to grow further. */
  show({ id, name }: Row<'dailymap'>, isChosen: boolean, isWanted: boolean): void {
    this.node_wanted.active = isWanted;
    this.icon_goods.setItemId(copies.goodsOf(id));
    this.icon_goods.setNoClicking();
    this.text_name.text = name;
    this.text_name.color = isChosen ? CHOSEN : colour.cream;
    this.node_glow.active = isChosen;
    this.img_bg.picture = `ui/row/${isChosen ? 'chosen' : 'dark'}`;
    showRedPoint(this.node, [38, 48], copies.isChallenge(id));
  }
}

export const copyButton = (): Node =>
  button(
    'copy',
    { size: [94, 112], with: part(dailycopytop) },
    sprite('node_glow', 'effect/glow', { at: [0, 6], size: [170, 180], color: colour.gold }),
    sprite('img_bg', 'ui/row/dark', { size: [94, 112] }),
    itemIcon('icon_goods', { at: [0, 15], scale: 0.72 }),
    label('text_name', '', { at: [0, -37], fontSize: 22, bold: true }),
    tag('node_wanted', 6, '急需', { at: [0, -11], size: [60, 28], fontSize: 20 }),
  );
