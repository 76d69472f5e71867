import { Button } from '#engine/button';
import type { Node } from '#engine/node';
import { audiomanager } from '#ui/audiomanager';
import { basetip } from '#ui/basetip';
import type { Goods } from '#ui/goods';
import { goodscell } from '#ui/goodslist';
import type { pxlistview } from '#ui/pxlistview';

interface Choice {
  data: readonly Goods[];
  /** Gets the place in `data`, from 1. */
  func?: (place: number) => void;
}

export class choosecell extends goodscell {
  node_chosen!: Node;
}

/** One of several things to take. */
export class choosetip extends basetip {
  lv_item!: pxlistview;
  btn_ok!: Button;
  #data: readonly Goods[] = [];
  #chosen = 0;

  override receive({ data, func }: Choice): void {
    this.#data = data;
    this.lv_item.columns = Math.min(4, data.length || 1);
    this.#choose(0);
    this.btn_ok.onClick(() => {
      audiomanager.instance.palyButtonEffect();
      this.hide();
      func?.(this.#chosen + 1);
    }, this);
  }

  #choose(index: number): void {
    this.#chosen = index;
    this.lv_item.show(this.#data, choosecell, (cell, goods, i) => {
      cell.setData(goods);
      cell.node_chosen.active = i === index;
      cell.node.getComponent(Button)!.onClick(() => this.#choose(i), this);
    });
  }
}
