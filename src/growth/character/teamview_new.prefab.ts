import { button, row, scroll } from '#engine/build';
import { nested, node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { gearSlot } from '#equipment/gear/gearslot';
import { artSlot, artslot } from '#growth/arts/screens/artslot';
import { bag } from '#growth/bag/bag';
import { entrances } from '#growth/character/entrances';
import { teamviewnew } from '#growth/character/teamviewnew';
import { heroPower } from '#heroes/power/heropower';
import { hero } from '#main/rolemodel/rolemodel';
import { smallJadeButton } from '#ui/blocks';
import { moonGate } from '#ui/growth/moongate';
import { pxlistview } from '#ui/lists/pxlistview';
import tablist from '#ui/views/c_uitablist.prefab';

/** Four on each side. */
const slots = () =>
  node(
    'node_slots',
    {},
    ...Array.from({ length: 8 }, (_, i) => gearSlot({ at: [i % 2 ? 294 : -294, 428 - 108 * Math.floor(i / 2)] })),
  );

const arrow = (name: string, side: 'left' | 'right', x: number) =>
  button(name, { at: [x, 0], size: [70, 120] }, sprite('', `ui/arrow/${side}`, { size: [36, 36] }));

/** The scrolled buttons don't cover the pointed ends of the strip; seven of them just fit. */
const strip = () => {
  const list = scroll(
    'sv_btn',
    { size: [566, 124], horizontal: true, vertical: false },
    row('content', { spacingX: 5, left: 2, right: 2 }),
  );
  return sprite(
    'node_entrances',
    'ui/strip/dark',
    { at: [0, 130], size: [700, 132], with: part(entrances) },
    list,
    arrow('btn_left', 'left', -322),
    arrow('btn_right', 'right', 322),
  );
};

const stage = () =>
  node(
    'node_stage',
    {},
    moonGate('role'),
    hero('node_hero', { at: [0, 88], scale: 1.04 }),
    slots(),
    node(
      'node_arts',
      {},
      artSlot(part(artslot, { place: 0 }), [-202, 42], 5),
      artSlot(part(artslot, { place: 1 }), [202, 42], 4),
    ),
    heroPower({ at: [0, 40] }),
    node('node_foot', {}, strip()),
  );

/** Stands on the paper's upper edge; the band hides what is scrolled under the tabs. */
const head = () =>
  node(
    'node_head',
    {},
    sprite('img_band', 'ui/mask/white', { at: [0, 28], size: [960, 76], color: 0x13293a }),
    nested('tabs_bag', tablist, { at: [-58, 26] }),
    smallJadeButton('btn_remove', 411148, { at: [284, 30], width: 124 }),
  );

export default () => {
  const paper = { anchor: [0.5, 1], size: [728, 460], with: new Control() } as const;
  const content = row('content', {}, sprite('img_paper', 'ui/panel/large', paper));
  const list = scroll('lv_icon', { as: pxlistview, size: [720, 1130], with: part(bag) }, content);
  list.insert(stage(), 0);
  list.add(head());
  return node('teamview_new', { with: part(teamviewnew) }, list);
};
