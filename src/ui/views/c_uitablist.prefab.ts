import { row, scroll } from '#engine/build';
import { label, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { colour } from '#ui/blocks';
import { c_uitablist } from '#ui/views/c_uitablist';

const look = (name: string, picture: string, color: number) =>
  sprite(
    name,
    picture,
    { size: [138, 68] },
    label('text', '', { at: [0, -2], size: [114, 40], fontSize: 27, bold: true, color }),
  );

const tab = () => {
  const cell = node(
    'tab',
    { size: [138, 68], with: part(Button, { zoom: 1 }) },
    look('node_nor', 'ui/tab/off', colour.cream),
    look('node_sel', 'ui/tab/on', colour.brown),
    sprite('Img_lock', 'ui/mark/lock', { at: [58, 25], scale: 0.45, active: false }),
  );
  cell.find('node_sel')!.active = false;
  return cell;
};

/** For the upper edge of the pages. */
export default () =>
  node(
    'c_uitablist',
    { size: [720, 76], with: part(c_uitablist, { cells: [tab] }) },
    scroll('lv_tabs', { size: [720, 76], horizontal: true, vertical: false }, row('content', { spacingX: 4 })),
  );
