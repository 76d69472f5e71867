import { column, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { systemui } from '#main/scene/systemui';

/** Below the top bar and above the chat button. */
const TOP = 160;
const HEIGHT = 434;

export default () =>
  node(
    'systemui',
    { with: part(systemui) },
    column('node_system', {
      size: [104, 0],
      anchor: [0.5, 1],
      spacingY: 6,
      with: part(Widget, { to: 'screen', left: 4, top: TOP }),
    }),
    node(
      'activities',
      { size: [104, HEIGHT], with: part(Widget, { to: 'screen', right: 4, top: TOP }) },
      scroll('sv_activity', { size: [104, HEIGHT] }, column('node_activity', { size: [104, 0], spacingY: 6 })),
      sprite('img_arrow', 'ui/arrow/down', { at: [0, -HEIGHT / 2 - 8], size: [28, 28], active: false }),
    ),
  );
