/*
 * Builds a recharge popup with a VIP header above a list of recharge cells, three to a line. The
 * list gets the cell builder itself, not built cells.
 */
import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { marketRechargeCell } from '#shop/market/cell_market_recharge';
import { marketdiamondtip } from '#shop/market/marketdiamondtip';
import { vipHeader } from '#shop/vip/vipheader';
import { paperText } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

/**
 * The rate in text_more is a fixed string: 6元 would mean 6 crystals and 60 experience. It has to
 * be edited by hand if the rate changes.
 */
export default () =>
  popup(
    'marketdiamondtip',
    part(marketdiamondtip),
    { size: 'large', height: 400, title: 411816 },
    scroll('sv_node', {
      as: pxlistview,
      at: [0, -36],
      size: [644, 120],
      cell: marketRechargeCell,
      columns: 3,
      spacing: 12,
    }),
    vipHeader('header', { at: [0, 90] }),
    paperText('text_more', '每充值1元，另得1充值结晶与10点贵族经验', { at: [0, -140], fontSize: 21 }),
  );
