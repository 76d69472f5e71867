import { column, scroll } from '#engine/build';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import type { addattrtip } from '#ui/addattrtip';
import { colour, paperText } from '#ui/blocks';
import { popup } from '#ui/popup';

/** The popup of a list of attributes. */
export const attributePopup = (name: string, component: addattrtip, height: number, hint = 400997): Node =>
  popup(
    name,
    component,
    { height, title: 203721 },
    sprite('node_power', 'ui/title/line', { at: [0, height / 2 - 84], size: [560, 40] }),
    paperText('text_powerTitle', 101033, {
      at: [-40, height / 2 - 84],
      anchor: [1, 0.5],
      family: 'title',
      fontSize: 30,
    }),
    paperText('text_power', '', {
      at: [-24, height / 2 - 84],
      anchor: [0, 0.5],
      family: 'title',
      fontSize: 34,
      color: colour.cinnabar,
    }),
    scroll(
      'sv_list',
      { at: [0, -24], size: [548, height - 210] },
      column('content', { spacingY: 12, top: 4, bottom: 4 }),
    ),
    paperText('text_showtips', hint || '', { at: [0, 52 - height / 2], fontSize: 20 }),
  );
