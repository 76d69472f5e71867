import { listpage } from '#activity/hub/listpage';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import type { GrowthFundRecord } from '#net/link/protocol';
import { caption } from '#ui/blocks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { goodsIn, missionState } from '#ui/rewards/columns';
import { leaf } from '#ui/rewards/leads';
import { nowPrice, oldPrice } from '#ui/rewards/prices';
import type { Goal } from '#ui/rewards/progressrow';

/** `condParam`: the level. */
export interface FundRow {
  ID: number;
  number: number;
  condType: number;
  condParam: number[];
}

/** Bought once, it pays for each level that the hero reaches, or has reached. */
export class growfund extends listpage<FundRow, GrowthFundRecord, { cost: number }> {
  node_offer!: Node;
  btn_charge!: Button;
  text_price!: Label;
  text_original!: Label;
  text_bought!: Label;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_charge, () => {
      const { activity: actID } = this.viewInfo;
      if (this.#pack) playerdata.instance.usePaidCurrencyToBuy({ topupID: this.#pack, actID });
    });
  }

  get #pack(): number {
    return this.extras[1]?.cost ?? 0;
  }
  get #isBought(): boolean {
    return !!this.record.buy?.some((pack) => Number(pack) === Number(this.#pack));
  }

  override updateView(): void {
    super.updateView();
    caption(this.btn_charge, text(148002) + this.viewInfo.activity_name);
    const { nowCost = 0, originCost = 0 } = clientdb.instance.getData('topupgiftpack')?.[this.#pack] ?? {};
    this.text_price.text = nowPrice(nowCost);
    this.text_original.text = oldPrice(originCost);
    this.node_offer.active = !this.#isBought;
    this.text_bought.node.active = this.#isBought;
  }

  protected override entries(): Goal[] {
    const { fund = 0, fundRebate = {} } = this.record;
    return this.rows
      .sort((a, b) => Number(b.ID in fundRebate) - Number(a.ID in fundRebate) || a.number - b.number)
      .map(({ ID, condType, condParam, ...row }) => ({
        ...missionState(condType, fund, condParam),
        lead: leaf('等级', condParam[0]),
        goods: goodsIn(row, 'reward#', 'num#'),
        taken: ID in fundRebate,
        locked: !this.#isBought,
        claim: () => {
          if (this.#isBought) Server.ActivityDaily.takeFundRebate(this.viewInfo.activity, ID);
          else tipsmanager.instance.refuse(text(203327));
        },
      }));
  }
}
