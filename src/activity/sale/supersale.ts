import { listpage } from '#activity/hub/listpage';
import { activitymamanager } from '#activity/running/activitymamanager';
import { PAID_DIAMOND } from '#data/goods';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { jadesOf } from '#heroes/hero/jades';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { SuperSaleRecord } from '#net/link/protocol';
import type { c_icon } from '#ui/icons/c_icon';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn } from '#ui/rewards/columns';
import { present } from '#ui/rewards/leads';
import type { Pack } from '#ui/rewards/packrow';
import { phaseTime } from '#ui/rewards/timeleft';
import { uihelper } from '#ui/uihelper';

/** Heroes to choose from, their jades, and the price of all packs at once. */
interface Offer {
  option_pet: number[];
  option_item: number[];
  cost: number;
}

interface PackRow {
  id: number;
  name: string;
  cost: number;
}

const priceOf = (topupID: number) => {
  const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[topupID] ?? {};
  return { price: nowCost, oldPrice: originCost };
};

/** Packs with jades of a hero whom the player chooses. */
export class supersale extends listpage<Offer, object, PackRow> {
  icon_hero!: c_icon;
  text_name!: Label;
  text_jades!: Label;
  text_saved!: Label;
  btn_change!: Button;
  btn_buy!: Button;
  img_price!: Sprite;
  text_price!: Label;
  protected override readonly timeLeft = phaseTime;

  override updateView(): void {
    super.updateView();
    const { cost } = this.#offer;
    const hero = this.icon_hero.setItemId(this.#hero);
    const { name = '', quality = 1 } = hero?.getBase() ?? {};
    this.text_name.text = name;
    this.text_name.color = uihelper.instance.getLabelColorByQuality(quality);
    const called = clientdb.instance.find('pet', { ID: this.#hero });
    const { held = 0, need = 0 } = called ? jadesOf(called) : {};
    this.text_jades.text = `魂玉${held}/${need}`;
    this.onPress(this.btn_change, () => this.#change());
    this.img_price.picture = uihelper.instance.getIconResByID(PAID_DIAMOND);
    const { price } = priceOf(cost);
    this.text_price.text = price;
    // All packs together are for sale until the first one is bought; not before the record has come.
    const isOpen = !!this.#bought && !this.#bought.discount;
    const saved = this.#packs.reduce((sum, pack) => sum + priceOf(pack.cost).price, -price);
    this.text_saved.text = isOpen && saved > 0 ? `${text(400419)}·省${text(203989, saved)}` : text(400419);
    this.btn_buy.node.getComponent(Sprite)!.grey = !isOpen;
    this.btn_buy.interactable = isOpen;
    this.onPress(this.btn_buy, () =>
      playerdata.instance.usePaidCurrencyToBuy({ topupID: cost, actID: this.viewInfo.activity }),
    );
  }

  protected override entries(): Pack[] {
    const { activity: actID } = this.viewInfo;
    const { option_pet, option_item } = this.#offer;
    const item3 = option_item[option_pet.indexOf(this.#hero)] ?? 0;
    const bought = this.#bought?.data ?? [];
    return this.#packs
      .sort((a, b) => a.id - b.id)
      .map((row, i) => ({
        lead: present(3 + i),
        title: row.name,
        goods: goodsIn({ ...row, item3 }, 'item#', 'num#'),
        ...priceOf(row.cost),
        bought: Number(bought.some(({ ID, state }) => ID === row.id && state)),
        most: 1,
        buy: () => playerdata.instance.usePaidCurrencyToBuy({ topupID: row.cost, actID, packageID: row.id }),
      }));
  }

  get #packs(): PackRow[] {
    return Object.values(this.extras);
  }
  get #offer() {
    return this.rows[0];
  }
  get #bought(): Partial<SuperSaleRecord> | undefined {
    return activitymamanager.instance.getTopupDB()[this.viewInfo.activity];
  }
  /** The chosen hero; at first the first one of the list. */
  get #hero(): number {
    return this.#bought?.chooseID || this.#offer.option_pet[0];
  }

  #change(): void {
    tipsmanager.instance.showActivitySuperSaleChooseTip({
      heroList: this.#offer.option_pet,
      chooseId: this.#hero,
      callBack: (hero) => Server.ActivityDaily.superSaleChoosePet(this.viewInfo.activity, hero),
    });
  }
}
