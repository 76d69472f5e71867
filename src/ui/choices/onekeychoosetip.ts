import { commondefine } from '#data/commondefine';
import type { ObjectRecord } from '#data/records/objectkinds';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Button } from '#engine/touch/button';
import { choosecell } from '#ui/choices/choosecell';
import type { c_iteminfo } from '#ui/goods/c_iteminfo';
import type { pxlistview } from '#ui/lists/pxlistview';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/tips/onekeychoosetip': onekeychoosetip;
  }
}

interface Box {
  data: ObjectRecord;
  /** Called with the number of boxes to open for each reward, in the order of the row's `previewShowIcon`. */
  func?: (counts: number[]) => void;
}

/** Height of two and a half lines of rewards. */
const HIGHEST = 530;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Opens many boxes of a kind at once: the player chooses how many for each reward. */
export class onekeychoosetip extends basetip {
  info_item!: c_iteminfo;
  lv_rewards!: pxlistview;
  btn_getway!: Button;
  btn_ok!: Button;
  #counts: number[] = [];
  #box!: ObjectRecord;

  override receive({ data, func }: Box): void {
    const { ID, name, previewShowIcon, previewShowCount } = data.getBase();
    this.#box = data;
    this.#counts = previewShowIcon.map(() => 0);
    this.setTitle(name);
    this.info_item.show(data);
    this.redrawSoon();
    const rewards = previewShowIcon
      .map((id: number, index: number) => ({ id, amount: previewShowCount[index], index }))
      .filter(({ id, amount }: Reward) => id && amount);
    this.lv_rewards.show<choosecell, Reward>(rewards, choosecell, (cell, { id, amount, index }) => {
      cell.text_name.text = cell.icon_item.setItemId(id)?.getBase()?.name ?? '';
      cell.icon_item.setCount(amount);
      cell.count_use.accept = (wanted) => this.#choose(index, wanted);
      cell.count_use.show(this.#counts[index]);
    });
    this.frame!.fitList(this.lv_rewards, HIGHEST);
    this.onPress(this.btn_getway, () => obtainmanager.instance.showObtainTip(ID));
    this.onPress(this.btn_ok, () => {
      if (func && sum(this.#counts) === 0) {
        tipsmanager.instance.flyMsg(text(421003));
        return;
      }
      this.hide();
      func?.(this.#counts);
    });
  }

  #choose(index: number, wanted: number): number {
    if (wanted >= 0) {
      const others = sum(this.#counts) - this.#counts[index];
      const left = Math.max(0, this.#box.getCount() - others);
      this.#counts[index] = Math.min(wanted, left, commondefine.G_CAN_USE_ITEM_COUNT);
      this.redraw();
    }
    return this.#counts[index];
  }

  override redraw(): void {
    this.info_item.setCount(`${sum(this.#counts)}/${commontool.instance.intToString(this.#box.getCount())}`);
  }
}

interface Reward {
  id: number;
  amount: number;
  index: number;
}
