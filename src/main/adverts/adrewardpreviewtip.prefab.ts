import { row } from '#engine/build';
import { part } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { GIFT } from '#main/adverts/adgift';
import { adrewardpreviewtip } from '#main/adverts/adrewardpreviewtip';
import { jadeButton, sheet } from '#ui/blocks';
import { goodsStrip } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'adrewardpreviewtip',
    part(adrewardpreviewtip),
    { size: 'medium', height: 400 },
    sheet('', [548, 176], { at: [0, 62] }),
    goodsStrip('lv_item', { at: [0, 58] }),
    row(
      '',
      { at: [0, -112], size: [0, 108], spacingX: 20 },
      jadeButton('btn_confirm', 101192, { width: 220 }),
      adButton('ad_gift', GIFT, { width: 220 }),
    ),
  );
