import { Widget } from '#engine/layout/widget';
import { node, part, sprite } from '#engine/prefab';
import { attrchangetip } from '#ui/attributes/attrchangetip';
import { colour, heading } from '#ui/blocks';

const words = { anchor: [0, 0.5], color: colour.straw } as const;

/** Stands high on the screen, because what the player has just upgraded is further down on all screens. */
export default () =>
  node(
    'attrchangetip',
    { with: part(attrchangetip) },
    sprite(
      'node_power',
      'ui/tip/dark',
      { size: [500, 72], active: false, with: part(Widget, { to: 'screen', top: 102 }) },
      heading('text_title', '', { ...words, fontSize: 30 }),
      heading('text_power', '', { ...words, fontSize: 38 }),
      heading('text_change', '', { ...words, fontSize: 26 }),
      sprite('img_sign', 'ui/mark/rise', { anchor: [0, 0.5] }),
    ),
  );
