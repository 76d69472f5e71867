import type { Node } from '#engine/node';
import { node, sprite } from '#engine/prefab';
import { colour, nightText } from '#ui/blocks';

/** A line of a list of benefits; `better`: it is more than before. */
export const benefit = (text: string, better = false): Node =>
  node(
    'benefit',
    { size: [480, 42] },
    sprite('', better ? 'ui/mark/rise' : 'ui/mark/tick', { at: [-216, 0], size: [30, 30] }),
    nightText('', text, {
      at: [-186, 0],
      anchor: [0, 0.5],
      size: [420, 36],
      align: 'left',
      fontSize: 25,
      color: better ? colour.straw : colour.cream,
    }),
  );
