import { prizeLantern } from '#activity/lottery/prizelantern';
import { tokenlotterytip } from '#activity/lottery/tokenlotterytip';
import { button } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { drawButton } from '#shop/draws/drawbutton';
import { bar, colour, iconButton, nightText } from '#ui/blocks';
import { progressBox } from '#ui/boxes/progressbox';
import { softSides } from '#ui/nodes/softsides';
import { clockPill } from '#ui/rewards/clock';

/** Two rows; those in the middle fly higher. */
const lantern = (_: unknown, i: number) =>
  prizeLantern(`node_item${i + 1}`, [228 * ((i % 3) - 1), (i < 3 ? 280 : 18) + (i % 3 === 1 ? 34 : 0)]);

const purse = () =>
  sprite(
    'node_item',
    'ui/pill/dark',
    { at: [182, 448], size: [190, 42] },
    sprite('img_Item', '', { at: [-72, 0], size: [44, 44] }),
    label('text_itemNum', '', { at: [-6, 0], size: [84, 30], fontSize: 24, bold: true, color: colour.cream }),
    button('btn_addItem', { at: [68, 0], size: [88, 80] }, sprite('', 'ui/mark/plus', { size: [34, 34] })),
  );

const box = () =>
  sprite(
    'node_box',
    'ui/panel/dark',
    { at: [0, -212], size: [676, 104] },
    nightText('', '灯火积分', { at: [-206, 22], anchor: [0, 0.5], fontSize: 24, bold: true }),
    nightText('text_bar', '', { at: [314, 22], anchor: [1, 0.5], fontSize: 24, bold: true, color: colour.straw }),
    bar('bar_box', 'gold', { at: [54, -20], width: 520, height: 26 }),
    progressBox('btn_box', [-274, 16], 92, 'gold', 50),
  );

const entry = (name: string, picture: string, text: string, x: number) =>
  button(
    name,
    { at: [x, -500], size: [130, 120] },
    sprite('', picture, { at: [0, 14], size: [84, 84] }),
    nightText('text', text, { at: [0, -42], fontSize: 22, bold: true }),
  );

export default () =>
  node(
    'tokenlotterytip',
    { with: part(tokenlotterytip) },
    sprite('', 'ui/scene/splash', { size: [1190, 1984], color: 0x8fa3b5, opacity: 240 }),
    softSides(),
    sprite('', 'effect/glow', { at: [0, 160], size: [1100, 1000], color: 0xffa040, opacity: 70 }),
    node('node_itemShow', {}, ...Array.from({ length: 6 }, lantern)),
    sprite('', 'ui/title/ribbon', { at: [0, 530], size: [380, 88] }),
    label('text_title', '', { at: [0, 532], size: [260, 48], family: 'title', fontSize: 38, color: colour.cream }),
    iconButton('btn_close', 'ui/button/close', { at: [304, 530] }),
    clockPill('clock_time', { at: [-112, 448], width: 330 }),
    purse(),
    box(),
    drawButton('draw_one', false, 400022, { at: [-165, -350], width: 310 }),
    drawButton('draw_ten', true, 400023, { at: [165, -350], width: 310 }),
    entry('btn_rank', 'plate/podium@5', '排行', -180),
    entry('btn_reward', 'plate/present@4', '奖励', 0),
    entry('btn_help', 'plate/perspective-dice-six-faces-random@3', '奖励概率', 180),
  );
