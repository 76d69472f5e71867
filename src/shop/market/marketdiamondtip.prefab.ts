import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { marketdiamondtip } from '#shop/market/marketdiamondtip';
import { smallRechargeCell } from '#shop/topup/cell_recharge';
import { vipHeader } from '#shop/vip/vipheader';
import { paperText, smallJadeButton } from '#ui/blocks';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'marketdiamondtip',
    part(marketdiamondtip),
    { size: 'large', height: 420, title: 411816 },
    scroll('sv_node', {
      as: pxlistview,
      at: [0, -26],
      size: [644, 120],
      cell: smallRechargeCell,
      columns: 3,
      spacing: 12,
    }),
    vipHeader('header', { at: [0, 100] }),
    paperText('text_more', '每充值1元，另得1充值结晶与10点贵族经验', {
      at: [-96, -146],
      size: [430, 30],
      fontSize: 21,
    }),
    smallJadeButton('btn_vip', '贵族特权', { at: [236, -146], width: 160 }),
  );
