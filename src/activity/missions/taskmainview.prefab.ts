import achievetask from '#activity/missions/achievetask.prefab';
import dailytask from '#activity/missions/dailytask.prefab';
import { taskmainview } from '#activity/missions/taskmainview';
import { nested, node, part, sprite } from '#engine/prefab';
import { Control } from '#engine/touch/control';
import { iconButton } from '#ui/blocks';
import tablist from '#ui/views/c_uitablist.prefab';

export default () =>
  node(
    'taskmainview',
    { with: part(taskmainview, { pages: [dailytask, achievetask] }) },
    // Touches on the paper stay there: only those beside it close the popup.
    sprite('', 'ui/panel/list', { at: [0, -40], size: [724, 1140], with: new Control() }),
    nested('tabs_pages', tablist, { at: [-196, 548] }),
    iconButton('btn_close', 'ui/button/close', { at: [304, 552] }),
    node('node_show'),
  );
