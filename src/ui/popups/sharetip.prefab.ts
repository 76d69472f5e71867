import { Widget } from '#engine/layout/widget';
import { label, node, part, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';
import { basetip } from '#ui/popups/basetip';

/** An arrow to the menu of the app in which the game runs. */
export default () =>
  node(
    'sharetip',
    { with: part(basetip) },
    node(
      'node_corner',
      { size: [720, 300], with: part(Widget, { to: 'screen', right: 0, top: 0 }) },
      sprite('img_arrow', 'ui/arrow/up', { at: [270, 84], scale: 1.6, angle: -20 }),
      sprite('img_ground', 'ui/tip/dark', { at: [30, -20], size: [560, 84] }),
      label('text_show', 400351, { at: [30, -20], size: [510, 40], fontSize: 30, color: colour.cream }),
    ),
  );
