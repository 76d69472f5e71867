import { cell_market_recharge, marketRechargeCell } from '#shop/market/cell_market_recharge';
import { marketpage } from '#shop/market/marketpage';
import { getTiers } from '#shop/topup/tiers';

/** Diamonds for money. */
export class layer_market_recharge extends marketpage {
  protected override offer(): void {
    this.fill(this.node_info, marketRechargeCell, cell_market_recharge, getTiers());
  }
}
