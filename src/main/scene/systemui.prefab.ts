import { column, scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { GAP, systemui, TOP } from '#main/scene/systemui';

export default () =>
  node(
    'systemui',
    { with: part(systemui) },
    column('node_system', {
      size: [104, 0],
      anchor: [0.5, 1],
      spacingY: GAP,
      with: part(Widget, { to: 'screen', left: 4, top: TOP }),
    }),
    node(
      'node_activities',
      { size: [104, 0], with: part(Widget, { to: 'screen', right: 4, top: TOP }) },
      scroll(
        'sv_activity',
        { size: [104, 0], with: part(Widget, { top: 0, bottom: 0 }) },
        column('node_activity', { size: [104, 0], spacingY: GAP }),
      ),
      sprite('img_arrow', 'ui/arrow/down', { size: [28, 28], active: false, with: part(Widget, { bottom: -22 }) }),
    ),
  );
