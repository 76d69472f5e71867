import { column, scroll } from '#engine/build';
import { engine } from '#engine/engine';
import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { systemui } from '#main/scene/systemui';

/** Below the top bar; a door and the chat button follow beneath the activities, on short screens too. */
const TOP = 160;
const [HEIGHT, SHORT] = [434, 324];
const LOW = 1400;

export default () => {
  const height = engine.free.height < LOW ? SHORT : HEIGHT;
  return node(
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
      { size: [104, height], with: part(Widget, { to: 'screen', right: 4, top: TOP }) },
      scroll('sv_activity', { size: [104, height] }, column('node_activity', { size: [104, 0], spacingY: 6 })),
      sprite('img_arrow', 'ui/arrow/down', { at: [0, -height / 2 - 8], size: [28, 28], active: false }),
    ),
  );
};
