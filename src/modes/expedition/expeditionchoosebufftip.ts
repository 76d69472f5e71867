import { NET_EVT } from '#data/events/eventdef';
import { DIAMOND } from '#data/goods';
import { requests } from '#data/requests';
import type { Node } from '#engine/node';
import { tween } from '#engine/time/tween';
import { Button } from '#engine/touch/button';
import { expeditionbuffcell } from '#modes/expedition/expeditionbuffcell';
import { expeditionmanager } from '#modes/expedition/expeditionmanager';
import { Server } from '#net/link/csdefmanager';
import { dress } from '#ui/blocks';
import type { pricetag } from '#ui/icons/pricetag';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/expedition/expeditionchoosebufftip': expeditionchoosebufftip;
  }
}

/** How much higher the card stands that is better than the others, px. */
const LIFT = 16;
/** Seconds in which the chosen card flies to the hero. */
const FLIGHT = 0.35;

const run = expeditionmanager.instance;

/** Three blessings after a stage, of which the player keeps one; the next fight stays in view above them. */
export class expeditionchoosebufftip extends basetip {
  node_panel!: Node;
  node_cards!: Node;
  btn_refresh!: Button;
  price_refresh!: pricetag;
  #chosen = -1;

  override onLoad(): void {
    super.onLoad();
    // To choose later, the player leaves by the bar above.
    this.hideTouchNode();
    this.onPress(this.btn_refresh, this.#refresh);
    this.addEvt(NET_EVT.EXPEDITION_CHOOSEBUFF, this.#leave);
    this.redrawSoon();
  }

  override redraw(): void {
    const { choice } = run;
    // After the choice there is none left: `#leave` moves the cards away.
    if (!choice.length) return;
    const better = choice.filter(({ effectQuality: one }) => choice.every(({ effectQuality }) => effectQuality <= one));
    const best = better.length === 1 ? choice.indexOf(better[0]) : -1;
    this.node_cards.children.forEach((place, i) => {
      const one = choice[i];
      place.active = !!one;
      if (!one) return;
      place.find('card')!.getComponent(expeditionbuffcell)!.setData(one);
      place.y = i === best ? LIFT : 0;
      place.find('img_shine')!.active = i === best;
      const button = place.find('btn_sel')!.getComponent(Button)!;
      dress(button, i === best ? 'gold' : 'jade');
      this.onPress(button, () => {
        // The player may choose only one.
        if (requests.use(this) && Server.Expedition.chooseBuff(one.ID)) this.#chosen = i;
      });
    });
    const need = run.getRefreshCost();
    this.price_refresh.show(need ? { itemId: DIAMOND, need } : undefined);
  }

  #refresh(): void {
    const need = run.getRefreshCost();
    if (!need) {
      if (requests.use(this)) Server.Expedition.refreshBuff();
      return;
    }
    tipsmanager.instance.showBuyTip({
      question: 203980,
      cost: () => ({ itemId: DIAMOND, need }),
      send: () => Server.Expedition.refreshBuff(),
      answer: NET_EVT.EXPEDITION_REFRESH,
    });
  }

  /** The chosen one flies to the hero, the others sink. */
  #leave(): void {
    const { children } = this.node_cards;
    const chosen = children[this.#chosen];
    if (chosen) {
      this.node.add(chosen);
      chosen.y += this.node_panel.y;
      tween(chosen).to(FLIGHT, { x: 0, y: 0, scale: 0.1 }, { ease: 'sineIn' }).start();
    }
    tween(this.node_panel)
      .to(FLIGHT, { opacity: 0 })
      .call(() => this.hide())
      .start();
  }
}
