import { button } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { Backdrop } from '#engine/picture/backdrop';
import { label, node, part, sprite } from '#engine/prefab';
import { pictures } from '#modes/tower/pictures';
import { towermainview } from '#modes/tower/towermainview';
import { towerName } from '#modes/tower/towerview';
import { colour, heading, nightText } from '#ui/blocks';
import { DOORS, topBar } from '#ui/views/topbar';

const gate = (type: 1 | 2 | 3 | 4, x: number, y: number, size: readonly [number, number], scale: number) =>
  button(
    `btn_${type}`,
    { at: [x, y], size },
    sprite('', 'effect/glow', { at: [0, 20], size: [size[0] * 1.5, size[1] * 1.2], color: colour.straw, opacity: 70 }),
    sprite('img_tower', pictures[`pagoda${type}`], { at: [0, -size[1] / 2 + 96], anchor: [0.5, 0], scale }),
    sprite('', 'ui/pill/dark', { at: [0, -size[1] / 2 + 58], size: [size[0], 116] }),
    heading('', towerName(type), { at: [0, -size[1] / 2 + 86], fontSize: type === 1 ? 42 : 34, color: colour.straw }),
    label('text_floor', '', { at: [0, -size[1] / 2 + 50], fontSize: 22, bold: true, color: colour.cream }),
    nightText(`text_time_${type}`, '', { at: [0, -size[1] / 2 + 22], size: [200, 26], fontSize: 20 }),
  );

export default () =>
  node(
    'towermainview',
    { with: part(towermainview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    node(
      'node_gates',
      { size: [720, 0], with: part(Widget, { to: 'screen', bottom: DOORS }) },
      gate(2, -236, 200, [224, 340], 0.82),
      gate(3, 0, 200, [224, 340], 0.82),
      gate(4, 236, 200, [224, 340], 0.82),
      gate(1, 0, 716, [320, 600], 0.8),
    ),
    topBar('top_bar'),
  );
