import { clientdb } from '#data/clientdb';
import type { Button } from '#engine/button';
import type { Node } from '#engine/node';
import { audiomanager } from '#ui/audiomanager';
import { basetip } from '#ui/basetip';
import { c_icon } from '#ui/c_icon';
import { itemIcon } from '#ui/itemicon';
import { flyMsg } from '#ui/opentip';

interface Goods {
  objectID: number;
  objectNum: number;
  /** Picked already. */
  isChose?: unknown;
}

interface Offer {
  data?: { canChoiceList?: readonly Goods[] };
  callback?: (goods: { objectID: number; objectNum: number }) => void;
}

/** Picks one of several rewards. */
export class optionalitemstip extends basetip {
  icon_selected!: c_icon;
  node_content!: Node;
  btn_ok!: Button;
  #list: readonly Goods[] = [];
  #picked: Goods | undefined;

  override receive({ data, callback }: Offer): void {
    this.#list = (data?.canChoiceList ?? []).filter((goods) => goods.objectID && goods.objectNum);
    for (const goods of this.#list) {
      const icon = this.node_content.add(itemIcon()).getComponent(c_icon)!;
      this.#fill(icon, goods);
      icon.showNameBottom();
      icon.enableIconClick(() => this.#pick(goods === this.#picked ? undefined : goods));
    }
    this.#pick(this.#list.find((goods) => goods.isChose));
    this.btn_ok.onClick(() => {
      audiomanager.instance.palyButtonEffect();
      this.hide();
      if (!this.#picked) flyMsg(clientdb.instance.getTextByID(400043));
      else callback?.({ objectID: this.#picked.objectID, objectNum: this.#picked.objectNum });
    }, this);
  }

  #pick(goods: Goods | undefined): void {
    this.#picked = goods;
    this.node_content.children.forEach((icon, i) => {
      icon.getComponent(c_icon)!.setChecked(this.#list[i] === goods);
    });
    if (goods) this.#fill(this.icon_selected, goods);
    else this.icon_selected.showAdd();
    this.icon_selected.enableIconClick(() => this.#pick(undefined));
  }

  #fill(icon: c_icon, { objectID, objectNum }: Goods): void {
    icon.setItemId(objectID);
    icon.setCount(objectNum);
  }
}
