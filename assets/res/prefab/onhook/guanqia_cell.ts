import { guanqia_cell } from '#battle/guanqia_cell';
import { Button } from '#engine/button';
import { node, part, sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';

export default () =>
  node(
    'guanqia_cell',
    { size: [62, 84], with: [part(Button), part(guanqia_cell)] },
    sprite('img_disc', 'ui/disc/1', { size: [54, 54] }),
    node('node_chosen', { scale: 0.62, active: false }),
    nightText('text_map', '', { fontSize: 26, bold: true }),
  );
