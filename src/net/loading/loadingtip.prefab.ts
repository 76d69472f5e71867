import { label, node, part, sprite } from '#engine/prefab';
import { loadingtip } from '#net/loading/loadingtip';
import { colour } from '#ui/blocks';

export default () =>
  node(
    'loadingtip',
    { with: part(loadingtip) },
    sprite('img_panel', 'ui/tip/dark', { size: [360, 84] }),
    label('text', '- 正在加载数据 -', { fontSize: 28, color: colour.cream }),
  );
