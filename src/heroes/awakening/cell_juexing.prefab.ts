import { node, part, richtext, sprite } from '#engine/prefab';
import { awakeMark } from '#heroes/awakening/awakemark';
import { cell_juexing } from '#heroes/awakening/cell_juexing';
import { colour } from '#ui/blocks';

export default () =>
  node(
    'cell_juexing',
    { size: [623, 60], with: part(cell_juexing) },
    sprite('img_bg', 'ui/row/light', { size: [623, 60] }),
    awakeMark('node_awake', { at: [-300, 0], anchor: [0, 0.5], mark: 26 }),
    richtext('text_desc1', '', {
      at: [-128, 0],
      anchor: [0, 0.5],
      size: [424, 0],
      overflow: 'wrap',
      fontSize: 21,
      color: colour.brown,
    }),
  );
