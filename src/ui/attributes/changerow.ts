import type { Node } from '#engine/node';
import { label, nested, node, type Place, part, sprite } from '#engine/prefab';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { colour, paperText } from '#ui/blocks';

/** An `eftchangecell` on paper, 620 by 52. Named `eft_...` it fills the field of the same name. */
export const changeRow = (name = 'eft_change', place?: Place): Node => nested(name, changeCell, place);

export const changeCell = () =>
  node(
    'eftchangecell',
    { size: [620, 52], with: part(eftchangecell) },
    sprite('img_bg', 'ui/row/light', { size: [620, 46], active: false }),
    sprite(
      'img_type',
      'ui/tag/3',
      { at: [-266, 0], size: [68, 30], active: false },
      label('text_type', '', { size: [60, 26], fontSize: 20, color: colour.cream }),
    ),
    paperText('text_title', '', { at: [-300, 0], anchor: [0, 0.5], size: [140, 34], fontSize: 26 }),
    paperText('text_cur', '', { at: [62, 0], anchor: [1, 0.5], size: [130, 34], fontSize: 26 }),
    sprite('img_arrow', 'ui/arrow/right', { at: [112, 0], size: [38, 38] }),
    paperText('text_next', '', {
      at: [162, 0],
      anchor: [0, 0.5],
      size: [140, 40],
      fontSize: 30,
      bold: true,
      color: colour.green,
    }),
    sprite('', 'ui/line/thin', { at: [0, -26], size: [620, 2] }),
  );
