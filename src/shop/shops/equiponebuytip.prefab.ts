import { part } from '#engine/prefab';
import { equiponebuytip } from '#shop/shops/equiponebuytip';
import { goldButton, paperText } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'equiponebuytip',
    part(equiponebuytip),
    { size: 'large', height: 700, title: '一键购买' },
    paperText('', 204005, { at: [0, 262], fontSize: 26 }),
    goodsGrid('lv_goods', { at: [0, 84], size: [600, goodsHeight(2)] }),
    costList('costs_all', { at: [0, -140] }),
    goldButton('btn_buy', 105059, { at: [0, -272] }),
  );
