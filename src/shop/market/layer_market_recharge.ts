import { marketpage } from '#shop/market/marketpage';
import { cell_recharge, smallRechargeCell } from '#shop/topup/cell_recharge';
import { getTiers } from '#shop/topup/tiers';

/** Diamonds for money. */
export class layer_market_recharge extends marketpage {
  protected override offer(): void {
    this.fill(this.node_info, smallRechargeCell, cell_recharge, getTiers());
  }
}
