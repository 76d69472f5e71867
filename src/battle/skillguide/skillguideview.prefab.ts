import { skillguideview } from '#battle/skillguide/skillguideview';
import { column, grid, scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { heading, stretched } from '#ui/blocks';
import { TOP_BAR, topBar } from '#ui/views/topbar';

const section = (i: number, name: string) => [
  heading(`txt_label_${i}`, '', { size: [690, 56], fontSize: 32 }),
  grid(name, { size: [694, 0], count: 2, spacingX: 14, spacingY: 14 }),
];

export default () =>
  node(
    'skillguideview',
    { with: part(skillguideview) },
    scroll(
      'lv_skills',
      { size: [720, 1150], with: stretched(TOP_BAR, 0) },
      column('content', { spacingY: 12, bottom: 30 }, ...section(1, 'wp_content'), ...section(2, 'other_content')),
    ),
    topBar('top_bar'),
  );
