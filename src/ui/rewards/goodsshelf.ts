import { fieldTypes, node, type Place, part } from '#engine/prefab';
import type { Goods } from '#ui/goods/goods';
import { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { basecomponent } from '#ui/nodes/basecomponent';

const ICON = 96;
const STEP = 85;

/** Up to four objects side by side; a tap tells about one. */
export class goodsshelf extends basecomponent {
  /** Height of its icons. */
  size = 80;
  readonly #icons: c_icon[] = [];

  show(goods: readonly Goods[], taken = false): void {
    const scale = this.size / ICON;
    while (this.#icons.length < goods.length) {
      const icon = this.node.add(itemIcon('icon', { scale, at: [this.#icons.length * STEP, 0] }));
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
export const goodsShelf = (name: string, { size, ...place }: Omit<Place, 'size'> & { size?: number }) =>
  node(name, { ...place, with: part(goodsshelf, size ? { size } : {}) });
