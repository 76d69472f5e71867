import { scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { beastCell } from '#growth/beasts/bag/animalsbagcell';
import { battlePlace } from '#growth/beasts/bag/battleplace';
import { contentbag } from '#growth/beasts/bag/contentbag';
import { hero } from '#main/rolemodel/rolemodel';
import { pxlistview } from '#ui/lists/pxlistview';

export default () =>
  node(
    'contentbag',
    { with: part(contentbag) },
    node(
      'node_stage',
      {},
      hero('node_role', { at: [0, 132], scale: 0.78 }),
      node('node_places', {}, battlePlace(1, -246), battlePlace(2, 246)),
    ),
    scroll('lv_list', { at: [0, -366], size: [664, 548], as: pxlistview, cell: beastCell, columns: 4 }),
  );
