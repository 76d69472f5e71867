import { label, node, part } from '#engine/prefab';
import { updatenode } from '#startup/updatenode';
import { bar, colour, darkOutline } from '#ui/blocks';

const white = { color: colour.cream, outline: darkOutline, fontSize: 24 };

export default () =>
  node(
    'updatenode',
    { size: [640, 160], with: part(updatenode) },
    label('text_tip', '', { ...white, at: [0, 50], size: [640, 32] }),
    node(
      'node_update',
      { active: false },
      bar('bar_update', 'jade', { width: 520, height: 28 }),
      label('text_filenum', '', { ...white, at: [0, -44] }),
      label('text_filesize', '', { ...white, at: [0, -44] }),
    ),
  );
