import { NET_EVT, UI_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { dropcell } from '#growth/draws/dropcell';
import { feasttip } from '#growth/draws/feasttip';
import { features } from '#main/features';
import { guidemanager } from '#main/guide/guidemanager';
import { playerdata } from '#main/player/playerdata';
import type { Messages } from '#net/link/protocol';
import { type Chest, chestModel, isFree, opening, priceOf } from '#shop/chests/chest';
import { isUpgrade } from '#shop/chests/upgrade';
import { caption } from '#ui/blocks';
import { spendOn } from '#ui/growth/spend';
import type { pricetag } from '#ui/icons/pricetag';
import { recordOf } from '#ui/icons/recordof';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketdrawshowtip': marketdrawshowtip;
  }
}

const { RECRUIT_MARKET, TOPUP_QUERY_TOPUP, ITEM_UPDATE_DATA } = NET_EVT;

/** What a market chest held; the same can be opened again from here. */
export class marketdrawshowtip extends feasttip {
  text_desc!: Label;
  btn_close!: Button;
  btn_again!: Button;
  price_again!: pricetag;
  protected override readonly skips = 'skipMarketDrawAni';
  #drawType = 1;
  /** Shown last. */
  #upgrades: dropcell[] = [];

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.#close);
    const { send, ...purchase } = opening(() => this.#chest);
    spendOn(this.btn_again, {
      ...purchase,
      send: () => {
        const isSent = send();
        // The next results have a popup of their own.
        if (isSent) this.addEvt(RECRUIT_MARKET, this.hide);
        return isSent;
      },
    });
    for (const news of [TOPUP_QUERY_TOPUP, ITEM_UPDATE_DATA, UI_EVT.PLAYER_UPDATE_MSG]) {
      this.addEvt(news, this.redrawSoon);
    }
  }

  override receive({ data }: { data: Messages['Recruit']['onBazaarDraw']['data'] }): void {
    const { drawType, dropData } = data;
    this.#drawType = drawType;
    this.#upgrades = this.lay(dropData).filter((_, i) => isUpgrade(dropData[i]));
    const row = dropData.length === 1 ? recordOf(dropData[0].objectID)?.getBase() : undefined;
    this.text_desc.text = row?.instruction || row?.desc || '';
    this.redraw();
    this.open(chestModel(drawType));
  }

  /** What the next one costs. */
  override redraw(): void {
    const free = isFree(this.#chest);
    caption(this.btn_again, text(free ? 411819 : 411817));
    this.price_again.show(free ? undefined : priceOf(this.#chest));
  }

  protected override shownAll(): void {
    for (const cell of this.#upgrades) cell.praise('更强');
  }

  /** For the level that the player has by now. */
  get #chest(): Chest {
    return clientdb.instance.getMarketDrawCfgByLvAndDrawType(playerdata.instance.getLevel(), this.#drawType)!;
  }

  #close(): void {
    this.hide();
    if (guidemanager.instance.isFinished()) features.offerGifts();
  }
}
