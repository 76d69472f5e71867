import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { playerdata } from '#main/player/playerdata';
import { cell_market_draw, marketDrawCell } from '#shop/chests/cell_market_draw';
import { cell_market_draw2, marketDrawCell2 } from '#shop/chests/cell_market_draw2';
import { marketpage } from '#shop/market/marketpage';

/** The chests for the player's level: those that give one thing, and below them those that give ten. */
export class layer_market_draw extends marketpage {
  node_info_1!: Node;
  node_info_2!: Node;

  protected override offer(): void {
    const [ones, tens] = [1, 2].map((list) =>
      clientdb.instance.getMarketDrawCfgByLv(playerdata.instance.getLevel(), list),
    );
    this.fill(this.node_info_1, marketDrawCell, cell_market_draw, ones);
    this.fill(this.node_info_2, marketDrawCell2, cell_market_draw2, tens);
  }
}
