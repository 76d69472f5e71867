import { listPage } from '#activity/hub/listpage';
import { supersale } from '#activity/sale/supersale';
import { part, sprite } from '#engine/prefab';
import { colour, paperText, smallJadeButton } from '#ui/blocks';
import { itemIcon } from '#ui/icons/itemicon';
import { packRow, priceButton } from '#ui/rewards/packrow';
import { ACTION } from '#ui/rewards/rewardcell';

const HEIGHT = 140;

const choice = () =>
  sprite(
    '',
    'ui/row/chosen',
    { size: [648, HEIGHT] },
    itemIcon('icon_hero', { at: [-252, 0] }),
    paperText('text_name', '', { at: [-184, 30], anchor: [0, 0.5], fontSize: 30, bold: true }),
    smallJadeButton('btn_change', '换一位', { at: [-114, -24] }),
    paperText('text_jades', '', { at: [-112, 29], anchor: [0, 0.5], fontSize: 22 }),
    paperText('text_saved', '', { at: [52, -24], fontSize: 24, bold: true, color: colour.cinnabar }),
    priceButton('btn_buy', '一键', { at: [ACTION, -3] }),
  );

export default () => listPage('supersale', part(supersale), packRow, choice(), HEIGHT);
