import { row } from '#engine/build';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { awakeMark } from '#heroes/awakening/awakemark';
import { bondFaces } from '#heroes/bonds/bondfaces';
import { cell_jiban } from '#heroes/bonds/cell_jiban';
import { colour, paperText } from '#ui/blocks';

const mark = (name: string, quality: number, words: number): Node =>
  sprite(
    name,
    `ui/tag/${quality}`,
    { at: [240, -24], size: [104, 36] },
    label('', words, { fontSize: 21, bold: true, color: colour.cream }),
  );

export default () =>
  node(
    'cell_jiban',
    { size: [623, 126], with: part(cell_jiban) },
    sprite('', 'ui/row/light', { size: [623, 118] }),
    node(
      'node_bond',
      {},
      bondFaces('faces_bond', { at: [-298, 0], anchor: [0, 0.5], scale: 0.82 }),
      paperText('text_name', '', { at: [70, 26], size: [150, 38], family: 'title', fontSize: 28 }),
      paperText('text_attack', '', { at: [70, -24], size: [150, 30], fontSize: 22 }),
      mark('img_active_yes', 7, 203635),
      mark('img_active_no', 1, 203636),
    ),
    row(
      'node_lock',
      { size: [0, 40], spacingX: 8 },
      sprite('', 'ui/mark/lock', { size: [40, 40] }),
      paperText('text_lock', '', { fontSize: 24, bold: true }),
      awakeMark('node_awake', { mark: 28 }),
      paperText('text_after', '', { fontSize: 24, bold: true, color: colour.cinnabar }),
    ),
  );
