import { Widget } from '#engine/layout/widget';
import { node, part } from '#engine/prefab';
import { loadview } from '#net/loading/loadview';
import { bar, nightText } from '#ui/blocks';

export default () =>
  node(
    'loadview',
    { with: part(loadview) },
    node(
      'foot',
      { size: [640, 150], with: part(Widget, { to: 'screen', bottom: 90 }) },
      nightText('text_load', '', { at: [0, 46], fontSize: 30, bold: true }),
      bar('bar_load', 'gold', { at: [0, 4], width: 600, height: 30 }),
      nightText('text_tip', '', { at: [0, -46] }),
    ),
  );
