import { hookrewardtip } from '#battle/hookrewardtip';
import { row } from '#engine/build';
import { label, part, sprite } from '#engine/prefab';
import { colour, goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { goodsGrid } from '#ui/goodslist';
import { popup } from '#ui/popup';

const income = (name: string, icon: string, x: number) =>
  sprite(
    '',
    'ui/pill/dark',
    { at: [x, 168], size: [250, 52] },
    sprite('', icon, { at: [-92, 0], size: [44, 44] }),
    label(name, '', { at: [20, 1], fontSize: 28, bold: true, color: colour.straw }),
  );

export default () =>
  popup(
    'hookrewardtip',
    part(hookrewardtip),
    { size: 'large', height: 560, title: '游历' },
    income('text_exp', 'icon/item/upgrade@blue', -140),
    income('text_gold', 'icon/item/two-coins@gold', 140),
    paperText('text_time', '', { at: [0, 108], fontSize: 28, bold: true }),
    sheet('', [632, 232], { at: [0, -36] }),
    goodsGrid('lv_item', { at: [0, -36], size: [600, 220] }),
    paperText('text_empty', 203678, { at: [0, -36], active: false }),
    jadeButton('btn_speed', '快速游历', { at: [-130, -200], width: 220 }),
    row(
      '',
      { at: [-130, -254], size: [0, 30], spacingX: 4 },
      sprite('', 'icon/item/heart-battery@brown', { size: [28, 28] }),
      paperText('text_cost', ''),
    ),
    goldButton('btn_reward', 108012, { at: [130, -200], width: 220 }),
  );
