import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Button } from '#engine/touch/button';
import type { fashiondata } from '#growth/fashion/fashiondata';
import { dressIn } from '#growth/fashion/screens/dress';
import { Server } from '#net/link/csdefmanager';
import type { changelist } from '#ui/attributes/changelist';
import { lacking, spendOn } from '#ui/growth/spend';
import { c_costitem } from '#ui/icons/c_costitem';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/fashion/fashionstartip': fashionstartip;
  }
}

const STARS = 5;

/** A fashion's next star, paid with one of several things. */
export class fashionstartip extends basetip {
  node_hero!: Node;
  node_step!: Node;
  node_max!: Node;
  node_curstar!: Node;
  node_nextstar!: Node;
  lv_changes!: changelist;
  node_costitem!: Node;
  btn_star!: Button;
  #fashion!: fashiondata;
  /** Index of the chosen price. */
  #chosen = -1;

  override receive(fashion: fashiondata): void {
    this.#fashion = fashion;
    dressIn(this.node_hero, fashion);
    for (const [i, cell] of this.#cells.entries()) cell.setCallBack(() => this.#choose(i));
    spendOn(this.btn_star, {
      allowed: () => {
        if (!this.#price) tipsmanager.instance.flyMsg(text(411130));
        return !!this.#price;
      },
      costs: () => [this.#price!],
      send: () => Server.Fashion.fashionStar(fashion.baseID, this.#price!.itemId),
    });
    this.addEvt(NET_EVT.FASHION_STAR, () => this.#show(true));
    this.redraw();
  }

  override redraw(): void {
    this.#show(false);
  }

  get #cells(): c_costitem[] {
    return this.node_costitem.parts(c_costitem);
  }
  get #prices(): Cost[] {
    return clientdb.instance.getFashionStarCostListByBaseId(this.#fashion.baseID, this.#fashion.star);
  }
  get #price(): Cost | undefined {
    return this.#prices[this.#chosen];
  }

  #show(grew: boolean): void {
    const { star, isMaxStarLevel: isMax } = this.#fashion;
    this.node_step.active = !isMax;
    this.node_max.active = isMax;
    if (isMax) return;
    showStars(this.node_curstar, star);
    showStars(this.node_nextstar, star + 1);
    const [now, next] = [star, star + 1].map((one) => this.#fashion.getStarAttrByLv(one));
    const ids = Object.keys({ ...now, ...next }).map(Number);
    this.lv_changes.showChanges(
      ids.map((id) => ({ type: id, cur: now[id] ?? 0, next: next[id] ?? now[id] })),
      grew,
    );
    const prices = this.#prices;
    this.#cells.forEach((cell, i) => {
      cell.active = i < prices.length;
      if (cell.active) cell.setData(prices[i]);
    });
    // The player's choice stays until the fashion has its next star.
    if (!grew && this.#price) return;
    const covered = prices.findIndex((price) => lacking([price]) === undefined);
    this.#choose(covered < 0 ? this.#chosen : covered);
  }

  #choose(index: number): void {
    this.#chosen = index;
    for (const [i, cell] of this.#cells.entries()) cell.setSelect(i === index);
  }
}

/** Another colour every five stars; those that are missing are grey. */
function showStars(row: Node, star: number): void {
  const lit = star && star % STARS === 0 ? STARS : star % STARS;
  row.parts(Sprite).forEach((mark, i) => {
    mark.picture = uihelper.instance.getFashionStarRes(Math.max(1, star));
    mark.grey = i >= lit;
  });
}
