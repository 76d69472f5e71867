import { pictures } from '#activity/wheel/pictures';
import { CELLS } from '#activity/wheel/route';
import { turnRewardCell } from '#activity/wheel/turnrewardcell';
import { turnrewardtip } from '#activity/wheel/turnrewardtip';
import { button } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { bar, colour, iconButton, largeGoldButton, nightText } from '#ui/blocks';
import { softSides } from '#ui/nodes/softsides';

const RADIUS = 257;

/** Clockwise; the last one is at the top. */
const cell = (_: unknown, i: number) => {
  const angle = ((i + 1) / CELLS) * 2 * Math.PI;
  const made = turnRewardCell();
  made.name = `node_${i + 1}`;
  return made.setPosition(Math.sin(angle) * RADIUS, Math.cos(angle) * RADIUS);
};

const chest = () =>
  node(
    'node_box',
    { at: [0, 18] },
    sprite('node_shine', 'effect/rays', { size: [300, 300], color: colour.straw }),
    button('btn_box', { size: [170, 150] }, node('node_chest', { at: [0, -58], scale: 0.72 })),
  );

const wheel = () =>
  node(
    '',
    { at: [0, 106] },
    sprite('', 'effect/glow', { size: [1080, 1080], color: colour.gold, opacity: 90 }),
    sprite('', pictures.disc),
    node('node_lamps', {}, sprite('', pictures.lamps), sprite('', pictures.lamps, { angle: 22.5, opacity: 50 })),
    sprite('node_needle', pictures.needle),
    chest(),
    bar(
      'bar_progress',
      'gold',
      { at: [0, -76], width: 150, height: 26 },
      nightText('text_bar', '', { fontSize: 22, bold: true }),
    ),
    node('node_reward', {}, ...Array.from({ length: CELLS }, cell)),
  );

export default () =>
  node(
    'turnrewardtip',
    { with: part(turnrewardtip) },
    sprite('', 'ui/scene/splash', { size: [1190, 1984], color: 0x8fa3b5, opacity: 240 }),
    softSides(),
    wheel(),
    sprite('', 'ui/title/ribbon', { at: [0, 530], size: [380, 88] }),
    label('text_title', '', { at: [0, 532], size: [260, 48], family: 'title', fontSize: 38, color: colour.cream }),
    iconButton('btn_close', 'ui/button/close', { at: [304, 530] }),
    nightText('text_desc', '', { at: [0, -302], fontSize: 26 }),
    largeGoldButton('btn_turn', 204038, { at: [0, -396] }),
    nightText('text_num', '', { at: [0, -480], fontSize: 26, bold: true }),
    button('btn_skip', { size: [1600, 2400], zoom: 1, active: false }),
  );
