import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { equipmanager } from '#equipment/gear/equipmanager';
import { isUpgrade } from '#equipment/gear/upgrade';
import type { dropcell } from '#growth/instruments/draws/dropcell';
import { feasttip } from '#growth/instruments/draws/feasttip';
import { playerdata } from '#main/player/playerdata';
import type { Messages } from '#net/link/protocol';
import { chestModel, opening } from '#shop/chests/chest';
import type { drawbutton } from '#shop/draws/drawbutton';
import type { Drop } from '#ui/goods/goods';
import { recordOf } from '#ui/icons/recordof';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/market/marketdrawshowtip': marketdrawshowtip;
  }
}

/** Shows the contents of a market chest; the same kind can be opened again from here. */
export class marketdrawshowtip extends feasttip {
  node_title!: Node;
  text_desc!: Label;
  btn_close!: Button;
  draw_again!: drawbutton;
  protected override readonly skips = 'skipMarketDrawAni';
  #cells: dropcell[] = [];
  #drops: readonly Drop[] = [];

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_close, this.leave);
  }

  override receive({ data: { drawType, dropData } }: { data: Messages['Recruit']['onBazaarDraw']['data'] }): void {
    const { allowed, costs, send } = opening(
      () => clientdb.instance.getMarketDrawCfgByLvAndDrawType(playerdata.instance.getLevel(), drawType)!,
    );
    this.draw_again.setData({ allowed, price: costs, drawAgain: send });
    this.draw_again.asked = () => this.drawnAgain();
    this.#drops = dropData;
    this.#cells = this.lay(dropData);
    const row = dropData.length === 1 ? recordOf(dropData[0].objectID)?.getBase() : undefined;
    this.text_desc.text = row?.instruction || row?.desc || '';
    this.text_desc.node.active = false;
    this.open(chestModel(drawType));
  }

  /** At the end marks the pieces that are better than the worn ones. */
  protected override shownAll(): void {
    this.text_desc.node.active = true;
    for (const [i, cell] of this.#cells.entries()) {
      const piece = equipmanager.instance.getEquipBySvrID(this.#drops[i].equipID ?? 0);
      if (piece && isUpgrade(piece)) cell.praise('更强');
    }
  }

  /** After several things the first tap only closes the chest, which can then be opened again. */
  protected override leave(): void {
    if (this.#drops.length > 1 && this.node_drops.active) {
      this.node_drops.active = this.node_title.active = false;
      this.chest?.setAnimation(0, 'wait01', true);
    } else super.leave();
  }
}
