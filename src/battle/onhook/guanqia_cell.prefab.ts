import { guanqia_cell } from '#battle/onhook/guanqia_cell';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour, nightText } from '#ui/blocks';

export default () =>
  node(
    'guanqia_cell',
    { size: [66, 84], with: [part(Button), part(guanqia_cell)] },
    sprite('node_chosen', 'effect/glow', { size: [150, 150], color: colour.gold, opacity: 190, active: false }),
    sprite('img_disc', 'ui/disc/1', { size: [46, 46] }),
    sprite('img_boss', '', { size: [42, 42] }),
    nightText('text_map', '', { fontSize: 23, bold: true }),
  );
