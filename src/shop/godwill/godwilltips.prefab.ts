import { nested, part } from '#engine/prefab';
import bustIcon from '#shop/draws/s_bustIcon.prefab';
import { godwilltips } from '#shop/godwill/godwilltips';
import { paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { pricedButton } from '#ui/icons/pricetag';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'godwilltips',
    part(godwilltips),
    { height: 420, title: '拜访侠客' },
    nested('node_card', bustIcon, { at: [-164, -6], scale: 1.1 }),
    itemIcon('icon_jade', { at: [120, 84] }),
    paperText('text_chipCount', '', { at: [120, 4], size: [290, 36], fontSize: 24, bold: true }),
    pricedButton('btn_get', 134004, 'gold', 'price_get', { at: [120, -94], width: 250 }),
  );
