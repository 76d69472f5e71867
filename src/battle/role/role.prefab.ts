import { node, sprite } from '#engine/prefab';
import { hero } from '#main/rolemodel/rolemodel';
import { bar, nightText } from '#ui/blocks';

/** px from the hero's middle to the arrow that shows where he faces. */
const AHEAD = 106;

/** A hero in battle. */
export default () =>
  node(
    'role',
    {},
    sprite('img_light', 'effect/glow', { at: [0, 24], size: [250, 210], color: 0xfff6d2, opacity: 120 }),
    node('node_arrow', { at: [0, 58] }, sprite('', 'hud/heading', { at: [AHEAD, 0] })),
    hero('role_model', { scale: 0.375 }),
    nightText('text_name', '', { at: [0, -42], widest: 170, fontSize: 20, bold: true }),
    bar('bar_hp', 'green', { at: [0, -20], width: 92, height: 16 }),
  );
