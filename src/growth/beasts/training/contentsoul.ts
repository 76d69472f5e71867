import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Cost } from '#data/tools/costs';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { animaldata } from '#growth/beasts/animaldata';
import { Server } from '#net/link/csdefmanager';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { growthpoint } from '#ui/growth/growthpoint';
import { lacking, spendOn } from '#ui/growth/spend';
import { c_icon } from '#ui/icons/c_icon';
import { countOf } from '#ui/icons/recordof';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { basepagecontent } from '#ui/views/basepagecontent';

const POINTS = [1, 2, 3, 4, 5] as const;
type Point = (typeof POINTS)[number];

/** Fills the five elements of a beast's soul with stones; when all are full, its next stage begins. */
export class contentsoul extends basepagecontent {
  txt_lv!: Label;
  node_points!: Node;
  node_attr!: Node;
  node_stones!: Node;
  node_step!: Node;
  node_max!: Node;
  btn_upsoul!: Button;
  btn_onekey!: Button;
  #beast!: animaldata;
  #chosen: Point = 1;

  override onLoad(): void {
    super.onLoad();
    for (const point of POINTS) {
      const choose = () => this.#choose(point);
      this.#stone(point).enableIconClick(choose);
      this.onPress(this.#point(point).node, choose);
    }
    spendOn(this.btn_upsoul, {
      allowed: () => {
        if (!this.#isFull(this.#chosen)) return true;
        tipsmanager.instance.flyMsg(text(400968));
        return false;
      },
      costs: () => [this.#cost(this.#chosen)],
      send: () => Server.Animal.soul(this.#beast.baseID, this.#chosen),
      repeats: true,
    });
    spendOn(this.btn_onekey, {
      costs: () => {
        const open = POINTS.filter((point) => !this.#isFull(point));
        return [this.#more(open.find((point) => this.#hasMore(point)) ?? open[0])];
      },
      send: () => Server.Animal.onekeySoul(this.#beast.baseID),
    });
  }

  override updatePage(beast: animaldata): void {
    this.#beast = beast;
    this.redraw();
  }

  override redraw(): void {
    const { soulLevel, soulLevelPoint, soulAttr, baseID } = this.#beast;
    const isLast = !clientdb.instance.getAnlSoulById(baseID, soulLevel + 1);
    this.txt_lv.text = `${text(410231)}${soulLevel}`;
    this.node_step.active = !isLast;
    this.node_max.active = isLast;
    this.node_points.active = !isLast;
    const { times } = this.#row;
    for (const point of POINTS) {
      const type = this.#row[`effectType${point}`];
      const cur = soulAttr[`ATTR_${type}`];
      const raised = soulLevelPoint[point - 1];
      const { itemId, need } = this.#cost(point);
      const owned = countOf(itemId);
      const raises = isLast ? 0 : Math.min(Math.floor(owned / need), times - raised);
      const row = this.node_attr.children[point - 1].getComponent(eftchangecell)!;
      row.setType(raises ? 0 : 3);
      row.setData({ type, cur, next: cur + raises * this.#row[`effectValue${point}`] });
      this.#point(point).show(raised, times, (value) => `${Math.floor(value)}/${times}`);
      this.#stone(point).setItemId(itemId);
      this.#stone(point).setCount({ owner: owned, need });
    }
    const next = this.#isFull(this.#chosen) && POINTS.find((point) => !this.#isFull(point) && this.#hasMore(point));
    this.#choose(next || this.#chosen);
  }

  #choose(chosen: Point): void {
    // Ends a long press, so that it fills only one element, not all one after another.
    if (chosen !== this.#chosen) this.btn_upsoul.release();
    this.#chosen = chosen;
    for (const point of POINTS) {
      this.#stone(point).setChecked(point === chosen);
      this.#point(point).node_chosen.active = point === chosen;
    }
  }

  get #row() {
    return clientdb.instance.getAnlSoulById(this.#beast.baseID, this.#beast.soulLevel)!;
  }
  #cost(point: Point): Cost {
    return { itemId: this.#row[`CostId${point}`], need: this.#row[`CostNum${point}`] };
  }
  /** Raising everything at once, and changing to the next element, need one stone more than a single raise. */
  #more(point: Point): Cost {
    const { itemId, need } = this.#cost(point);
    return { itemId, need: need + 1 };
  }
  #hasMore(point: Point): boolean {
    return lacking([this.#more(point)]) === undefined;
  }
  #isFull(point: Point): boolean {
    return this.#beast.soulLevelPoint[point - 1] >= this.#row.times;
  }
  #point(point: Point): growthpoint {
    return this.node_points.children[point - 1].getComponent(growthpoint)!;
  }
  #stone(point: Point): c_icon {
    return this.node_stones.children[point - 1].getComponent(c_icon)!;
  }
}
