import { node, part, richtext, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';
import { flytip } from '#ui/popups/flytip';

export default () =>
  node(
    'flytip',
    { with: part(flytip) },
    sprite('img_frame', 'ui/tip/dark', { size: [200, 56] }),
    richtext('text_msg', '', { fontSize: 26, color: colour.cream }),
  );
