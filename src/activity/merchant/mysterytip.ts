import { mysterymanager } from '#activity/merchant/mysterymanager';
import { DIAMOND } from '#data/goods';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { seek } from '#engine/prefab';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import { c_icon } from '#ui/icons/c_icon';
import { askFrom } from '#ui/nodes/lockbutton';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { lateBeast } from '#ui/skeletons/latemodel';
import { uihelper } from '#ui/uihelper';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/onhook/mysterytip': mysterytip;
  }
}

const merchant = mysterymanager.instance;

/** The merchant's offers: one thing a visit, which the player buys or refuses. */
export class mysterytip extends basetip {
  node_merchant!: Node;
  node_buy!: Node;
  node_original!: Node;
  node_discount!: Node;
  img_rays!: Sprite;
  text_off!: Label;
  btn_buy!: Button;
  btn_skip!: Button;
  #offer: Row<'activitymystery'> | undefined;

  override onLoad(): void {
    super.onLoad();
    lateBeast(this.node_merchant).show('peddler');
    tween(this.img_rays.node).by(24, { angle: 360 }).forever().start();
    spendOn(this.btn_buy, {
      allowed: () => !!this.#offer,
      costs: () => [{ itemId: DIAMOND, need: this.#offer!.discountedPrice }],
      send: () => this.#decide(() => Server.Mystery.reward(this.#offer!.ID)),
    });
    this.onPress(this.btn_skip, () => this.#decide(() => Server.Mystery.skip()));
  }

  /** Locks both buttons until the answer: a second press would count for an offer that the player hasn't seen. */
  #decide(ask: () => boolean): boolean {
    return askFrom([this.btn_buy, this.btn_skip], ask);
  }

  override start(): void {
    this.redraw();
  }

  /** Shows the next offer; without one the popup closes. */
  override redraw(): void {
    const offer = merchant.getMysteryData();
    if (!offer) tipsmanager.instance.refuse(text(203899));
    if (!offer || merchant.getCalMysteryNum() <= 0) {
      this.hide();
      return;
    }
    const isNew = offer !== this.#offer;
    this.#offer = offer;
    const { initialPrice, discountedPrice } = offer;
    fill(this.node_original, offer, initialPrice);
    fill(this.node_discount, offer, discountedPrice);
    this.node_discount.find('icon_item')!.getComponent(c_icon)!.showNameBottom(2, colour.brown);
    this.text_off.text = `${Math.round((10 * discountedPrice) / initialPrice)}折`;
    if (isNew) this.#present();
  }

  /** The merchant hops, and the offer grows. */
  #present(): void {
    tween(this.node_merchant).to(0.12, { y: 26 }, { ease: 'quadOut' }).to(0.16, { y: 0 }, { ease: 'quadIn' }).start();
    this.node_buy.scale = 0.7;
    tween(this.node_buy).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
  }
}

function fill(card: Node, { rewardItem, rewardNum }: Row<'activitymystery'>, price: number): void {
  const icon = card.find('icon_item')!.getComponent(c_icon)!;
  icon.setItemId(rewardItem);
  icon.setCount(rewardNum);
  seek(card, 'img_icon')!.getComponent(Sprite)!.picture = uihelper.instance.getIconResByID(DIAMOND);
  seek(card, 'text_cost')!.getComponent(Label)!.text = price;
}
