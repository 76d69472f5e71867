import { hookrewardtip } from '#battle/onhook/hookrewardtip';
import { row } from '#engine/build';
import { label, part, sprite } from '#engine/prefab';
import { adButton } from '#main/adverts/adbutton';
import { colour, goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const income = (name: string, icon: string, x: number) =>
  sprite(
    '',
    'ui/tip/dark',
    { at: [x, 226], size: [250, 56] },
    sprite('', icon, { at: [-92, 0], size: [44, 44] }),
    label(name, '', { at: [20, 1], fontSize: 28, bold: true, color: colour.straw }),
  );

export default () =>
  popup(
    'hookrewardtip',
    part(hookrewardtip),
    { size: 'large', height: 670, title: '游历' },
    income('text_exp', 'icon/item/upgrade@jade', -140),
    income('text_gold', 'icon/item/two-coins@gold', 140),
    paperText('text_time', '', { at: [0, 168], fontSize: 28, bold: true }),
    sheet('', [608, 296], { at: [0, -8] }),
    goodsGrid('lv_item', { at: [0, -12], size: [600, goodsHeight(2)] }),
    paperText('text_empty', 203678, { at: [0, -10], active: false }),
    row(
      'node_buttons',
      { at: [0, -228], size: [0, 108], spacingX: 4 },
      adButton('btn_showAds', 1, { width: 196 }),
      jadeButton(
        'btn_speed',
        '快速游历',
        { width: 212 },
        row(
          '',
          { at: [0, -56], size: [0, 30], spacingX: 4 },
          sprite('', 'icon/item/power-lightning@green', { size: [32, 32] }),
          paperText('text_cost', ''),
          paperText('text_left', ''),
        ),
      ),
      goldButton('btn_reward', 108012, { width: 212 }),
    ),
  );
