import { fieldTypes, node, type Place, part, type Values } from '#engine/prefab';
import type { Goods } from '#ui/goods/goods';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const ICON = 96;

/** Objects side by side; a tap tells about one. */
export class goodsshelf extends basecomponent {
  /** Height of its icons. */
  size = 80;
  /** From one to the next, and for how many there is room in a line: more are smaller, or begin another line. */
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

/** Named `goods_...` it is bound; its place is the middle of the first icon. */
export const goodsShelf = (
  name: string,
  { size = 80, step = 85, columns = 4, wraps = false, ...place }: Omit<Place, 'size'> & Values<goodsshelf>,
) => node(name, { ...place, with: part(goodsshelf, { size, step, columns, wraps }) });
