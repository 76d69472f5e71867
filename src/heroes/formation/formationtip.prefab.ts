import { row } from '#engine/build';
import { node, part, sprite } from '#engine/prefab';
import { CELL } from '#heroes/formation/formationcell';
import { formationtip } from '#heroes/formation/formationtip';
import { jadeButton, paperText, paperTitle } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

/** Middle of the front and of the back line. */
const LINES = [140, -178];

export default () =>
  popup(
    'formationtip',
    part(formationtip),
    { size: 'large', height: 820, title: 204356 },
    paperTitle('', 203979, { at: [0, LINES[0] + 154] }),
    paperTitle('', 203978, { at: [0, LINES[1] + 154] }),
    node(
      'node_places',
      {},
      ...LINES.flatMap((y) => [-204, 0, 204].map((x) => sprite('', 'ui/panel/inner', { at: [x, y], size: CELL }))),
    ),
    node('node_heroes'),
    row(
      '',
      { at: [0, -350], size: [0, 92], spacingX: 60 },
      paperText('', '拖动武将可调整站位\n站在后排，造成和承受的伤害都更低', { fontSize: 24 }),
      jadeButton('btn_halo', '光环', { width: 170 }),
    ),
  );
