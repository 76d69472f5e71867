import { commondefine, kindOf } from '#data/commondefine';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { caption } from '#ui/blocks';
import type { c_iteminfo } from '#ui/goods/c_iteminfo';
import type { IconRecord } from '#ui/icons/c_icon';
import { countOf, idOf } from '#ui/icons/recordof';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/iconinfotip': iconinfotip;
  }
}

interface Shown {
  data: IconRecord;
  /** Whether it may be used from here. */
  useEnable?: boolean;
  /** `false` hides the way to more of it. */
  getWayEnable?: boolean | null;
}

/** The row's use button leads to a screen, or uses the thing itself. */
const Use = {
  jump: 1,
  itself: 2,
} as const;

/** What an object is, how it is used and where it comes from. */
export class iconinfotip extends basetip {
  info_item!: c_iteminfo;
  img_desc!: Sprite;
  text_desc!: Label;
  node_buttons!: Node;
  btn_use!: Button;
  btn_getway!: Button;
  // biome-ignore lint/suspicious/noExplicitAny: the row of its own table
  #row: any;
  /** 0 for what is no item. */
  #itemID = 0;
  #useEnable = false;

  override receive({ data, useEnable, getWayEnable }: Shown): void {
    const row = data.getBase();
    const id = idOf(data);
    this.#row = row;
    this.#itemID = kindOf(id) === commondefine.T_ITEM ? id : 0;
    this.#useEnable = !!useEnable && !!this.#itemID;
    this.setTitle(row.name);
    this.info_item.show(data);
    this.text_desc.text = row.instruction || row.desc || '';
    this.frame!.fit(this.img_desc.node, this.text_desc.node.height + 40);

    const [way] = row.useWay ?? [];
    this.btn_use.active = false;
    if (this.#useEnable && row.buttonType === Use.jump && clientdb.instance.getData('obtainway')?.[way]) {
      this.#offerUse(() => obtainmanager.instance.gotoViewByObtainWayID(way), true);
    }
    const obtain = obtainmanager.instance;
    this.btn_getway.active = (getWayEnable ?? true) && obtain.isOffered(id) && obtain.waysTo(data).length > 0;
    this.onPress(this.btn_getway, () => obtain.showObtainTip(id));
    this.#place();
    this.redrawSoon();
  }

  /** The player may have bought more of it above this popup. */
  override redraw(): void {
    if (this.#itemID) this.info_item.setCount(commontool.instance.intToString(countOf(this.#itemID)));
  }

  /** Names the action of `setConfirmCallFunc`. */
  setConfirmTitle(text: string): void {
    caption(this.btn_use, text);
  }

  /** An action of the opener's own. */
  setConfirmCallFunc(callback: () => void, staysOpen = false): void {
    this.#offerUse(callback, staysOpen);
  }

  /** How things are used that don't lead to a screen. */
  setBagItemUseCallFunc(callback: (itemID: number) => void): void {
    if (this.#useEnable && this.#row.buttonType === Use.itself) this.#offerUse(() => callback(this.#row.ID));
  }

  #offerUse(use: () => void, staysOpen = false): void {
    this.btn_use.active = true;
    this.onPress(this.btn_use, () => {
      use();
      if (!staysOpen) this.hide();
    });
    this.#place();
  }

  /** One button alone stands in the middle; without any there is no room for them. */
  #place(): void {
    const both = this.btn_use.active && this.btn_getway.active;
    this.frame!.fit(this.node_buttons, this.btn_use.active || this.btn_getway.active ? 88 : 0);
    this.btn_use.node.x = both ? 118 : 0;
    this.btn_getway.node.x = both ? -118 : 0;
  }
}
