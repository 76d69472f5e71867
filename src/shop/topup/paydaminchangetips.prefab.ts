import { part, sprite } from '#engine/prefab';
import { paydaminchangetips } from '#shop/topup/paydaminchangetips';
import { paperText } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { purchase } from '#ui/purchase/purchase';

export default () =>
  purchase(
    'paydaminchangetips',
    part(paydaminchangetips),
    411503,
    itemIcon('icon_from', { at: [-90, 136] }),
    sprite('', 'ui/arrow/right', { at: [0, 136], size: [46, 46] }),
    itemIcon('icon_to', { at: [90, 136] }),
    paperText('text_desc', 400292, { at: [0, 68], fontSize: 21 }),
  );
