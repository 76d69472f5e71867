import { column, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { addattrtip } from '#ui/attributes/addattrtip';
import { colour, paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

const power = (y: number) => [
  sprite('node_power', 'ui/title/line', { at: [0, y], size: [560, 40] }),
  paperText('text_powerTitle', 101033, { at: [-40, y], anchor: [1, 0.5], family: 'title', fontSize: 30 }),
  paperText('text_power', '', {
    at: [-24, y],
    anchor: [0, 0.5],
    family: 'title',
    fontSize: 34,
    color: colour.cinnabar,
  }),
];

/** The prefab of popups that list attributes. */
export const attributePopup = (name: string, component: addattrtip): Node =>
  popup(
    name,
    component,
    { height: 246, title: 203721 },
    ...power(39),
    scroll('sv_list', { at: [0, -22], size: [548, 54] }, column('content', { spacingY: 12, top: 4, bottom: 4 })),
    paperText('text_showtips', 400997, { at: [0, -78], fontSize: 20 }),
  );
