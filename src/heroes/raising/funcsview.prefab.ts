import { scroll } from '#engine/build';
import { Widget } from '#engine/layout/widget';
import type { Node } from '#engine/node';
import { label, node, part, sprite } from '#engine/prefab';
import { powerPlate } from '#heroes/power/powerplate';
import { funcsview } from '#heroes/raising/funcsview';
import { hero } from '#main/rolemodel/rolemodel';
import { colour, heading, iconButton, nightText } from '#ui/blocks';
import { GATE, moonGate } from '#ui/growth/moongate';
import { growing } from '#ui/growth/pedestal';
import icon from '#ui/icons/c_icon.prefab';
import { pxlistview } from '#ui/lists/pxlistview';
import { tabView } from '#ui/views/tabview';

/** A vertical line of the hero's saying. */
const saying = (x: number): Node =>
  nightText('text_line', '', {
    at: [x, 470],
    anchor: [0.5, 1],
    size: [26, 0],
    overflow: 'wrap',
    align: 'center',
    fontSize: 23,
  });

/** The list of heroes in the upper bar. */
const team = (): Node =>
  node(
    '',
    { size: [720, 84], with: part(Widget, { to: 'screen', top: 14 }) },
    scroll('lv_petIcon', {
      ...{ as: pxlistview, cell: icon, spacing: 12, horizontal: true, vertical: false },
      ...{ at: [152, 0], size: [590, 124], scale: 0.66 },
    }),
  );

/** The name runs down one side and the saying down the other, as on a scroll. */
export default () => {
  const view = tabView(
    'funcsview',
    part(funcsview),
    moonGate('role'),
    growing(
      'pedestal_pet',
      { at: [GATE[0], GATE[1] - 10], light: 0x9be4ff },
      node('node_pet', { at: [0, -176], scale: 0.66 }),
      hero('node_player', { at: [0, -120], scale: 0.62 }),
    ),
    heading('text_topname', '', { at: [-306, 480], anchor: [0.5, 1], size: [52, 0], overflow: 'wrap', fontSize: 48 }),
    nightText('text_grade', '', { at: [-306, 346], fontSize: 28, bold: true, color: colour.straw }),
    sprite(
      'img_job',
      'ui/tag/4',
      { at: [-306, 304], size: [84, 40] },
      label('text_job', '', { size: [76, 34], fontSize: 23, bold: true, color: colour.cream }),
    ),
    node('node_saying', {}, saying(324), saying(294), saying(264)),
    iconButton('btn_left', 'ui/arrow/left', { at: [-310, 150], size: [64, 64] }),
    iconButton('btn_right', 'ui/arrow/right', { at: [310, 150], size: [64, 64] }),
    powerPlate('power_hero', { at: [0, 22] }),
  );
  view.add(team());
  return view;
};
