import { scroll } from '#engine/build';
import { part } from '#engine/prefab';
import { bountyCell } from '#modes/bounty/bountycell';
import { bountyview } from '#modes/bounty/bountyview';
import { goldButton, jadeButton, paperText, smallJadeButton } from '#ui/blocks';
import { pricedButton } from '#ui/icons/pricetag';
import { pxlistview } from '#ui/lists/pxlistview';
import { popup } from '#ui/popups/popup';
import { GAP } from '#ui/rewards/rewardcell';

export default () =>
  popup(
    'bountyview',
    part(bountyview),
    { size: 'large', height: 1060, title: 204240 },
    paperText('', '悬赏等级', { at: [-296, 440], anchor: [0, 0.5], fontSize: 26, bold: true }),
    smallJadeButton('btn_lv', '', { at: [-100, 440], width: 130 }),
    pricedButton('btn_refresh', 111040, 'jade', 'price_refresh', { at: [204, 438], width: 220, height: 92 }),
    scroll('lv_cell', { as: pxlistview, cell: bountyCell, spacing: GAP, at: [0, -14], size: [648, 790] }),
    paperText('text_finish', '已完成所有悬赏任务', { fontSize: 28, active: false }),
    jadeButton('btn_dispatchall', 204241, { at: [-150, -464], width: 240 }),
    goldButton('btn_rewardall', 204242, { at: [150, -464], width: 240 }),
  );
