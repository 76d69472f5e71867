import { updatenode } from '#channel/start/updatenode';
import { node, part } from '#engine/prefab';
import { bar, nightText } from '#ui/blocks';

export default () =>
  node(
    'updatenode',
    { at: [0, -200], size: [640, 160], with: part(updatenode) },
    nightText('text_tip', '', { at: [0, 50], size: [640, 32] }),
    node(
      'node_update',
      { active: false },
      bar('bar_update', 'jade', { width: 520, height: 28 }),
      nightText('text_filenum', '', { at: [0, -44] }),
      nightText('text_filesize', '', { at: [0, -44] }),
    ),
  );
