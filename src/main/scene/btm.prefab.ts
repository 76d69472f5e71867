import { button } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { btm } from '#main/scene/btm';
import { barEnd, colour, heading } from '#ui/blocks';
import redpoint from '#ui/systems/c_redpoint.prefab';
import { SYSTEMS } from '#ui/systems/systems';

const { MARKET_MAIN_VIEW, TEAM, ONHOOK, FAQI, RISK } = SYSTEMS;
const doors = [
  [MARKET_MAIN_VIEW, 'icon/main/shop'],
  [TEAM, 'icon/main/robe'],
  [ONHOOK, 'icon/main/mountains'],
  [FAQI, 'icon/main/winged-sword'],
  [RISK, 'icon/main/crossed-swords'],
] as const;

const door = ([{ id, name = '' }, picture]: (typeof doors)[number], i: number) =>
  button(
    `btn_${id}`,
    { at: [(i - 2) * 142, 0], size: [136, 132] },
    node(
      'eft',
      { at: [0, 30], active: false },
      sprite('', 'effect/glow', { size: [170, 170], color: colour.gold, opacity: 120 }),
      sprite('', 'effect/ring', { size: [118, 118], color: colour.straw }),
    ),
    sprite('btn_img', picture, { at: [0, 16], size: [64, 64] }),
    heading('text', name, { at: [0, -38], fontSize: 26 }),
    node(
      'node_lock',
      { active: false },
      sprite('', picture, { at: [0, 34], size: [48, 48], opacity: 120 }),
      sprite('', 'ui/mark/lock', { at: [28, 44], size: [30, 30] }),
      label('', name, { at: [0, -8], bold: true, fontSize: 24, color: colour.cream, opacity: 190 }),
      label('text_lock', '', { at: [0, -41], fontSize: 20, color: colour.straw, opacity: 190 }),
    ),
    nested('c_redpoint', redpoint, { at: [38, 44], active: false }),
  );

export default () =>
  sprite(
    'node_btm',
    'ui/bar/bottom',
    { size: [720, 136], with: [part(btm), part(Widget, { to: 'screen', left: 0, right: 0, bottom: 0 })] },
    barEnd('bottom', -68),
    node('node_btns', {}, ...doors.map(door)),
  );
