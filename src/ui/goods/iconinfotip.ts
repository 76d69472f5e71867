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
  /** True: shows the button that uses it. */
  useEnable?: boolean;
  /** False hides the button that tells where more comes from. */
  getWayEnable?: boolean | null;
}

/** Values of a row's `buttonType`: the button leads to a screen, or uses the thing itself. */
const Use = {
  jump: 1,
  itself: 2,
} as const;

/** Explains an object, with buttons to use it and to get more. */
export class iconinfotip extends basetip {
  info_item!: c_iteminfo;
  img_desc!: Sprite;
  text_desc!: Label;
  node_buttons!: Node;
  btn_use!: Button;
  btn_getway!: Button;
  // biome-ignore lint/suspicious/noExplicitAny: the row of its own table
  #row: any;
  /** 0 if the object is no item. */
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

  /** The player may have bought more of it in a popup above this one. */
  override redraw(): void {
    if (this.#itemID) this.info_item.setCount(commontool.instance.intToString(countOf(this.#itemID)));
  }

  /** The text of the button that `setConfirmCallFunc` adds. */
  setConfirmTitle(text: string): void {
    caption(this.btn_use, text);
  }

  /** Adds a button with an action of the caller. */
  setConfirmCallFunc(callback: () => void, staysOpen = false): void {
    this.#offerUse(callback, staysOpen);
  }

  /** Sets how a thing is used whose button doesn't lead to a screen. */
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

  /** A single button stands in the middle; without buttons the popup is lower. */
  #place(): void {
    const both = this.btn_use.active && this.btn_getway.active;
    this.frame!.fit(this.node_buttons, this.btn_use.active || this.btn_getway.active ? 88 : 0);
    this.btn_use.node.x = both ? 118 : 0;
    this.btn_getway.node.x = both ? -118 : 0;
  }
}
