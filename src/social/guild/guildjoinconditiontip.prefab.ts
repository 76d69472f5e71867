import { toggle } from '#engine/build';
import type { Node } from '#engine/node';
import { part, sprite } from '#engine/prefab';
import { guildjoinconditiontip } from '#social/guild/guildjoinconditiontip';
import { paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const option = (id: number): Node =>
  toggle(
    `toggle_${id}`,
    { at: [0, 262 - id * 78], size: [460, 70] },
    sprite('', 'ui/row/light', { size: [460, 70] }),
    sprite('', 'ui/check/off', { at: [-192, 0] }),
    sprite('mark', 'ui/check/on', { at: [-192, 0] }),
    paperText('text', '', { at: [-150, 0], anchor: [0, 0.5], fontSize: 26 }),
  );

export default () =>
  popup(
    'guildjoinconditiontip',
    part(guildjoinconditiontip),
    { size: 'small', height: 600, title: 204003 },
    ...[1, 2, 3, 4, 5, 6].map(option),
  );
