import { fieldTypes, node, type Place, part, type Values } from '#engine/prefab';
import type { Goods } from '#ui/goods/goods';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const ICON = 96;

/** Icons of objects side by side; a tap explains the object. */
export class goodsshelf extends basecomponent {
  /** Height of the icons. */
  size = 80;
  /** Distance of two icons, and icons per line. More icons get smaller or, with `wraps`, begin another line. */
  step = 85;
  columns = 4;
  wraps = false;
  readonly #icons: c_icon[] = [];

  show(goods: readonly Goods[], taken = false): void {
    const columns = this.wraps ? this.columns : Math.max(this.columns, goods.length);
    const share = this.columns / columns;
    while (this.#icons.length < goods.length) {
      this.#icons.push(this.node.add(itemIcon('icon')).getComponent(c_icon)!);
    }
    this.#icons.forEach((icon, i) => {
      icon.active = i < goods.length;
      if (!icon.active) return;
      icon.node.scale = (share * this.size) / ICON;
      icon.node.setPosition((i % columns) * share * this.step, -Math.floor(i / columns) * this.step);
      icon.setItemId(goods[i].id);
      icon.setCount(goods[i].count ?? 0);
      icon.showTaken(taken);
    });
  }
}

fieldTypes.goods = goodsshelf;

/** Its position is the middle of the first icon. Named `goods_...` it fills the field of the same name. */
export const goodsShelf = (
  name: string,
  { size = 80, step = 85, columns = 4, wraps = false, ...place }: Omit<Place, 'size'> & Values<goodsshelf>,
) => node(name, { ...place, with: part(goodsshelf, { size, step, columns, wraps }) });
