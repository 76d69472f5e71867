import type { Node } from '#engine/node';
import { label, nested, node, type Place, part, sprite } from '#engine/prefab';
import { eftchangecell } from '#ui/attributes/eftchangecell';
import { colour, paperText } from '#ui/blocks';

/** A row of 520 by 44 for one attribute's change, on paper; name it `eft_...` to have it bound. */
export const changeRow = (name = 'eft_change', place?: Place): Node => nested(name, tree, place);

const tree = () =>
  node(
    'eftchangecell',
    { size: [520, 44], with: part(eftchangecell) },
    sprite('img_bg', 'ui/row/light', { size: [520, 44], active: false }),
    sprite(
      'img_type',
      'ui/tag/3',
      { at: [-214, 0], active: false },
      label('text_type', '', { size: [60, 26], fontSize: 20, color: colour.cream }),
    ),
    paperText('text_title', '', { at: [-168, 0], anchor: [0, 0.5], size: [150, 32], fontSize: 22 }),
    paperText('text_cur', '', { at: [36, 0], size: [120, 32], fontSize: 22 }),
    sprite('img_arrow', 'ui/arrow/right', { at: [118, 0], scale: 0.5 }),
    paperText('text_next', '', { at: [196, 0], size: [120, 32], fontSize: 22, color: colour.green, bold: true }),
  );
