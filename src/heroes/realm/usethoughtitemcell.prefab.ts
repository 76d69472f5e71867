import { part, sprite } from '#engine/prefab';
import { usethoughtitemcell } from '#heroes/realm/usethoughtitemcell';
import { paperText, smallGoldButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';

export default () =>
  sprite(
    'usethoughtitemcell',
    'ui/row/light',
    { size: [540, 116], with: part(usethoughtitemcell) },
    itemIcon('icon_item', { at: [-206, 0], scale: 0.9 }),
    paperText('txt_name', '', { at: [-146, 22], anchor: [0, 0.5], size: [230, 34], bold: true }),
    paperText('txt_effect', '', { at: [-146, -18], anchor: [0, 0.5], size: [230, 30], fontSize: 22 }),
    smallGoldButton('btn_call', 105007, { at: [180, -2] }),
  );
