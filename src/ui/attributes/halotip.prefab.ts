import { column } from '#engine/build';
import { part } from '#engine/prefab';
import { halotip } from '#ui/attributes/halotip';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'halotip',
    part(halotip),
    { height: 510, title: 204092 },
    column('node_list', { at: [0, 192], anchor: [0.5, 1], size: [540, 0], spacingY: 12 }),
  );
