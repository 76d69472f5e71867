import type { Node } from '#engine/node';
import { nested, node, part } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { paperText } from '#ui/blocks';
import type { c_animalsicon } from '#ui/icons/kinds/c_animalsicon';
import prefab from '#ui/icons/kinds/c_animalsicon.prefab';
import { basecomponent } from '#ui/nodes/basecomponent';

export class beastchoice extends basecomponent {
  icon_beast!: c_animalsicon;
  txt_name!: Label;
}

export const beastChoice = (): Node =>
  node(
    'beastchoice',
    { size: [120, 144], with: part(beastchoice) },
    nested('icon_beast', prefab, { at: [0, 16] }),
    paperText('txt_name', '', { at: [0, -50], size: [112, 30], fontSize: 22 }),
  );
