import { convert } from '#activity/exchange/convert';
import { listPage } from '#activity/hub/listpage';
import { part, sprite } from '#engine/prefab';
import { nightText } from '#ui/blocks';
import { packRow } from '#ui/rewards/packrow';

const stock = () =>
  sprite(
    '',
    'ui/pill/dark',
    { size: [230, 58] },
    sprite('img_cost', '', { at: [-72, 0], size: [48, 48] }),
    nightText('text_cost', '', { at: [20, 0], size: [120, 40], fontSize: 32, bold: true }),
  );

export default () => listPage('convert', part(convert), packRow, stock());
