/*
 * Builds one small stage cell that is pressed as a whole. The chosen marker starts inactive and
 * comes before the number, so the number stays readable over it.
 */
import { guanqia_cell } from '#battle/onhook/guanqia_cell';
import { node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { nightText } from '#ui/blocks';

export default () =>
  node(
    'guanqia_cell',
    { size: [62, 84], with: [part(Button), part(guanqia_cell)] },
    sprite('img_disc', 'ui/disc/1', { size: [54, 54] }),
    node('node_chosen', { scale: 0.62, active: false }),
    nightText('text_map', '', { fontSize: 26, bold: true }),
  );
