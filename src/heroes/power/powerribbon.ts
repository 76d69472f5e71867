import type { Node } from '#engine/node';
import { type Place, sprite } from '#engine/prefab';
import { colour, heading, iconButton, nightText } from '#ui/blocks';

/** Shows a power at the foot of the moon gate, with a button that lists its attributes. */
export const powerRibbon = (place: Place): Node =>
  sprite(
    'node_power',
    'ui/title/ribbon',
    { size: [316, 84], ...place },
    heading('', 101033, { at: [-80, 1], fontSize: 28, color: colour.straw }),
    nightText('text_power', '', { at: [14, 1], size: [116, 50], fontSize: 38, bold: true, color: colour.straw }),
    iconButton(
      'btn_info',
      'ui/pill/dark',
      { at: [106, 1], size: [44, 44] },
      nightText('', 'i', { fontSize: 26, bold: true, color: colour.straw }),
    ),
  );
