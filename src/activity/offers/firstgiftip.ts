import { giftday } from '#activity/offers/giftday';
import type { giver } from '#activity/offers/giver';
import { activitymamanager } from '#activity/running/activitymamanager';
import { activitytip } from '#activity/running/activitytip';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { ActivityControlRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import { goodsIn } from '#ui/rewards/columns';
import { nowPrice, oldPrice } from '#ui/rewards/prices';
import type { c_uitablist } from '#ui/views/c_uitablist';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/activity/firstgiftip': firstgiftip;
  }
}

/** `Display`: its page, from 1. */
interface GiftRow {
  Display: number;
  number_day: number;
  Recharge_number: number;
  cost: number;
}

/** For each page the fields with what was paid and what was taken: for a single recharge, then for all together. */
const PAGES = [
  ['single', 'singleNum'],
  ['accu', 'accuNum'],
] as const;
const NOTHING = { single: 0, singleNum: {}, accu: 0, accuNum: {} };

/** What the first recharges bring, on three days each. */
export class firstgiftip extends activitytip<GiftRow> {
  giver_first!: giver;
  tabs_pages!: c_uitablist;
  node_days!: Node;
  node_original!: Node;
  text_original!: Label;
  text_charge!: Label;
  btn_charge!: Button;
  #page = 0;

  override receive(activity: ActivityControlRecord): void {
    super.receive(activity);
    this.tabs_pages.setTabTitleList(PAGES.map((_, page) => text(204042, this.#rowsOf(page)[0]?.Recharge_number ?? 0)));
    this.tabs_pages.setTabClickFunc((page) => {
      this.#page = page;
      this.redraw();
    });
    this.onPress(this.btn_charge, this.#buy);
    this.redrawSoon();
    Server.ActivityFirstRecharge.query();
  }

  /** The days of a page, in order. */
  #rowsOf(page: number): GiftRow[] {
    return this.rows.filter(({ Display }) => Display === page + 1).sort((a, b) => a.number_day - b.number_day);
  }

  protected override draw(): void {
    const { activity } = this.activity;
    const record = activitymamanager.instance.getFirstGiftDB()[activity] ?? NOTHING;
    this.tabs_pages.markTab(this.#page);
    PAGES.forEach(([, taken], page) => {
      this.tabs_pages.redPointActive(
        page,
        Object.values(record[taken]).some((state) => state <= 0),
      );
    });
    const rows = this.#rowsOf(this.#page);
    const [paid, taken] = PAGES[this.#page];
    this.node_days.children.forEach((node, i) => {
      node.active = !!rows[i];
      const claim = () => Server.ActivityFirstRecharge.reward(activity, this.#page + 1, i + 1);
      if (rows[i]) node.getComponent(giftday)!.show(i + 1, goodsIn(rows[i]), record[taken][i + 1], claim);
    });
    this.text_charge.text = text(143005) + record.accu;
    this.#showPrice(rows[0], record[paid] >= (rows[0]?.Recharge_number ?? 0));
    this.giver_first.show(goodsIn(rows[0])[0]?.id);
  }

  #showPrice(row: GiftRow | undefined, isPaid: boolean): void {
    const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[row?.cost ?? 0] ?? {};
    this.btn_charge.node.active = !isPaid;
    this.node_original.active = !isPaid && originCost > nowCost;
    caption(this.btn_charge, nowPrice(nowCost));
    this.text_original.text = oldPrice(originCost);
  }

  #buy(): void {
    const [first] = this.#rowsOf(this.#page);
    const { activity: actID } = this.activity;
    if (first) playerdata.instance.usePaidCurrencyToBuy({ topupID: first.cost, actID, packageID: this.#page + 1 });
  }
}
