import { ask } from '#data/ask';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { playerdata } from '#main/player/playerdata';
import { benefit } from '#shop/vip/benefit';
import type { cardoffer } from '#shop/vip/cardoffer';
import type { pedestal } from '#ui/growth/pedestal';
import { basepagecontent } from '#ui/views/basepagecontent';

/** A value that shows in percent. */
const RATE = 1;

/** The privilege card, for a month or for ever, and what it gives. */
export class layer_privilege extends basepagecontent {
  pedestal_card!: pedestal;
  node_state!: Node;
  text_state!: Label;
  node_benefits!: Node;
  node_offers!: Node;
  offer_month!: cardoffer;
  offer_forever!: cardoffer;
  #held: boolean | undefined;

  override onLoad(): void {
    super.onLoad();
    const db = clientdb.instance;
    for (const { desc, param, paramType } of db.rows('privilege')) {
      const value = paramType === RATE ? param / 100 : param;
      this.node_benefits.add(benefit(commontool.instance.format(desc, [value])));
    }
    const [pack] = db.rows('privilegepack');
    this.offer_month.sell(pack.costMonth);
    this.offer_forever.sell(pack.costForever);
  }

  override updatePage(): void {
    const { remainDay = 0, buyDay = 0 } = playerdata.instance.getVipDB().privilege ?? {};
    const isHeld = remainDay !== 0;
    this.node_offers.active = !isHeld;
    this.node_state.active = isHeld;
    this.text_state.text =
      remainDay < 0
        ? text(204035) + text(204036) + text(204031)
        : text(204031) + text(204034, remainDay - commontool.instance.getIntervalDay(buyDay, ask.serverTime()));
    if (isHeld && this.#held === false) this.pedestal_card.grow();
    this.#held = isHeld;
  }
}
