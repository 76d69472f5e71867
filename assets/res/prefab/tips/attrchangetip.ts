/*
 * Builds the short notice of a change in power, with a title, the power, the change and a sign on
 * one dark plate. The plate starts inactive, while the root with its part stays active.
 */
import { node, part, sprite } from '#engine/prefab';
import { attrchangetip } from '#ui/attributes/attrchangetip';
import { colour, heading } from '#ui/blocks';

/**
 * Left anchors let texts of varying width be set end to end.
 */
const words = { anchor: [0, 0.5], color: colour.straw } as const;

export default () =>
  node(
    'attrchangetip',
    { with: part(attrchangetip) },
    sprite(
      'node_power',
      'ui/tip/dark',
      { at: [0, 36], size: [560, 84], active: false },
      heading('text_title', '', { ...words, fontSize: 34 }),
      heading('text_power', '', { ...words, fontSize: 42 }),
      heading('text_change', '', { ...words, fontSize: 28 }),
      sprite('img_sign', 'ui/mark/rise', { anchor: [0, 0.5] }),
    ),
  );
