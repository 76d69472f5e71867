/*
 * Builds the popup for idle rewards: two income plates, the time passed, a grid of goods and the
 * buttons to speed up or collect. Each plate comes from `income`, so both keep one look.
 */
import { hookrewardtip } from '#battle/onhook/hookrewardtip';
import { row } from '#engine/build';
import { label, part, sprite } from '#engine/prefab';
import { colour, goldButton, jadeButton, paperText, sheet } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

/**
 * Only the label carries a name, because the picture is fixed and the amount is not. At x -140 and
 * 140 the 250-wide plates leave a gap of 30.
 */
const income = (name: string, icon: string, x: number) =>
  sprite(
    '',
    'ui/tip/dark',
    { at: [x, 190], size: [250, 56] },
    sprite('', icon, { at: [-92, 0], size: [44, 44] }),
    label(name, '', { at: [20, 1], fontSize: 28, bold: true, color: colour.straw }),
  );

/**
 * text_empty lies on the same spot as the grid and starts inactive, so it should show only when
 * the grid has nothing. The row under btn_speed holds its cost and is a sibling of the button, so
 * hiding one leaves the other.
 */
export default () =>
  popup(
    'hookrewardtip',
    part(hookrewardtip),
    { size: 'large', height: 600, title: '游历' },
    income('text_exp', 'icon/item/upgrade@jade', -140),
    income('text_gold', 'icon/item/two-coins@gold', 140),
    paperText('text_time', '', { at: [0, 132], fontSize: 28, bold: true }),
    sheet('', [608, 224], { at: [0, -10] }),
    goodsGrid('lv_item', { at: [0, -10], size: [600, 220] }),
    paperText('text_empty', 203678, { at: [0, -10], active: false }),
    jadeButton('btn_speed', '快速游历', { at: [-130, -184], width: 220 }),
    row(
      '',
      { at: [-130, -244], size: [0, 30], spacingX: 4 },
      sprite('', 'icon/item/power-lightning@green', { size: [32, 32] }),
      paperText('text_cost', ''),
    ),
    goldButton('btn_reward', 108012, { at: [130, -184], width: 220 }),
  );
