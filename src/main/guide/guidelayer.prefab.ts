import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { guidelayer } from '#main/guide/guidelayer';
import { smallJadeButton } from '#ui/blocks';

export default () =>
  node(
    'node_guide',
    { with: part(guidelayer) },
    smallJadeButton(
      'btn_skip',
      204175,
      { width: 130, active: false, with: part(Widget, { to: 'screen', right: 12, top: 2 }) },
      sprite('', 'ui/arrow/right', { at: [44, 4], size: [26, 26] }),
    ),
  );
