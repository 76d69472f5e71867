import { scroll } from '#engine/build';
import { node, type Place, part } from '#engine/prefab';
import { tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import type { Drop, Goods } from '#ui/goods/goods';
import type { c_icon } from '#ui/icons/c_icon';
import { itemIcon } from '#ui/icons/itemicon';
import { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';

/** An object's icon with its name; a tap explains it. */
export class goodscell extends basecomponent {
  icon_item!: c_icon;

  setData({ id, count = 0 }: Goods): void {
    this.icon_item.setItemId(id);
    this.icon_item.setCount(count);
    this.icon_item.showNameBottom(2, colour.brown, undefined, undefined, 20);
  }
}

const WIDTH = 112;
const HEIGHT = 136;
const SPACING = 8;
const COLUMNS = 5;
const cell = () =>
  node('goods', { size: [WIDTH, HEIGHT], with: part(goodscell) }, itemIcon('icon_item', { at: [0, 18] }));

/** Objects in lines of up to five, or in one line that scrolls sideways. A single line is centred. */
export class goodslist extends pxlistview {
  override cell = cell;
  override spacing = SPACING;
  #room = 0;

  showGoods(goods: readonly Goods[], filled?: (cell: goodscell, index: number) => void, columns = COLUMNS): void {
    this.#room ||= this.node.width;
    if (this.vertical) this.columns = Math.min(columns, goods.length || 1);
    else {
      const each = WIDTH + this.spacing;
      const fits = goods.length * each <= this.#room;
      // The last icon is cut in half, to show that there are more.
      const width = fits ? goods.length * each : (Math.floor(this.#room / each) - 0.5) * each;
      this.contentSize = { width, height: this.node.height };
    }
    this.show(goods, goodscell, (made, entry, index) => {
      made.setData(entry);
      filled?.(made, index);
    });
  }

  /** Shows new rewards: the visible ones pop up one after the other. */
  showDrops(drops: readonly Drop[], filled?: (cell: goodscell, index: number) => void): void {
    let isNew = true;
    const goods = drops.map(({ objectID, objectCount }) => ({ id: objectID, count: objectCount }));
    this.showGoods(goods, (cell, index) => {
      filled?.(cell, index);
      if (!isNew) return;
      cell.node.scale = 0.01;
      tween(cell.node)
        .delay(0.05 * index)
        .to(0.3, { scale: 1 }, { ease: 'backOut' })
        .start();
    });
    isNew = false;
  }
}

export const goodsHeight = (lines: number): number => lines * (HEIGHT + SPACING);

export const goodsGrid = (name: string, place: Place): ReturnType<typeof node> =>
  scroll(name, { as: goodslist, size: [5 * (WIDTH + SPACING), goodsHeight(1)], ...place });

export const goodsStrip = (name: string, place: Place): ReturnType<typeof node> =>
  scroll(name, {
    as: goodslist,
    vertical: false,
    horizontal: true,
    spacing: 0,
    size: [5 * WIDTH, goodsHeight(1)],
    ...place,
  });
