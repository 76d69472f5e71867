import { button } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { bondFaces } from '#heroes/bonds/bondfaces';
import { cell_jiban2 } from '#heroes/bonds/cell_jiban2';
import { paperText } from '#ui/blocks';

const FACES = 0.62;

export default () =>
  button(
    'cell_jiban2',
    { size: [623, 126], with: part(cell_jiban2) },
    sprite('', 'ui/row/light', { size: [623, 118] }),
    sprite('', 'ui/check/off', { at: [-280, 0], scale: 0.8 }),
    sprite('img_gou', 'ui/check/on', { at: [-280, 0], scale: 0.8 }),
    paperText('text_name', '', { at: [-246, 40], anchor: [0, 0.5], size: [140, 30], fontSize: 22, bold: true }),
    paperText('text_now', '', { at: [-14, 40], anchor: [1, 0.5], size: [110, 26], fontSize: 20 }),
    bondFaces('faces_now', { at: [-246, -14], anchor: [0, 0.5], scale: FACES }),
    sprite('img_arrow', 'ui/arrow/right', { at: [16, -14], size: [40, 40] }),
    node(
      'node_rolled',
      {},
      paperText('text_rolled', '', { at: [290, 40], anchor: [1, 0.5], size: [130, 26], fontSize: 20 }),
      bondFaces('faces_rolled', { at: [52, -14], anchor: [0, 0.5], scale: FACES }),
    ),
  );
