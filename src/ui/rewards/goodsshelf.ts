import { fieldTypes, node, type Place, part, type Values } from '#engine/prefab';
import type { Goods } from '#ui/goods/goods';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const ICON = 96;

/** Up to four objects side by side; a tap tells about one. */
export class goodsshelf extends basecomponent {
  /** Height of its icons. */
  size = 80;
  /** From one to the next, and so many of them in a line. */
  step = 85;
  columns = 4;
  readonly #icons: c_icon[] = [];

  show(goods: readonly Goods[], taken = false): void {
    const scale = this.size / ICON;
    while (this.#icons.length < goods.length) {
      const [column, line] = [this.#icons.length % this.columns, Math.floor(this.#icons.length / this.columns)];
      const icon = this.node.add(itemIcon('icon', { scale, at: [column * this.step, -line * this.step] }));
      this.#icons.push(icon.getComponent(c_icon)!);
    }
    this.#icons.forEach((icon, i) => {
      icon.active = i < goods.length;
      if (!icon.active) return;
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
  { size = 80, step = 85, columns = 4, ...place }: Omit<Place, 'size'> & Values<goodsshelf>,
) => node(name, { ...place, with: part(goodsshelf, { size, step, columns }) });
