import { clientdb } from '#data/tables/clientdb';
import { cell_market_way, marketWayCell } from '#shop/market/cell_market_way';
import { marketpage } from '#shop/market/marketpage';
import { systemmanager } from '#ui/systems/systemmanager';

/** Doors to halls that have no button of their own elsewhere. */
export class layer_market_way extends marketpage {
  protected override offer(): void {
    const systems = systemmanager.instance;
    const ways = systemmanager.MARKET_ENTRANCE.map((jump) => clientdb.instance.find('obtainway', { jump })!);
    const open = ways.filter(({ jump, openLevel }) => openLevel <= systems.playerLevel && systems.isOpenSys(jump));
    this.fill(this.node_info, marketWayCell, cell_market_way, open);
  }
}
