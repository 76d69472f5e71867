import { label, node, part, sprite } from '#engine/prefab';
import { colour } from '#ui/blocks';
import { getrewardtip } from '#ui/goods/getrewardtip';
import { unbankedreward } from '#ui/goods/rewardflight';
import { goodsGrid } from '#ui/lists/goodslist';
import { clickContinue } from '#ui/popups/clickcontinue';

export default () =>
  node(
    'getrewardtip',
    { with: [part(getrewardtip), part(unbankedreward)] },
    // The paper takes no touches: they reach the mask behind it, which closes the popup.
    sprite('node_paper', 'ui/panel/large', { size: [700, 296] }),
    node(
      'node_head',
      { at: [0, 134] },
      sprite('img_light', 'ui/mask/light', { at: [0, 20], size: [620, 200] }),
      sprite('img_ribbon', 'ui/title/ribbon', { size: [400, 84] }),
      label('text_title', 411630, { at: [0, 2], size: [310, 44], family: 'title', fontSize: 34, color: colour.cream }),
    ),
    goodsGrid('lv_cell', { at: [0, -14] }),
    clickContinue({ at: [0, -186] }, 'node_continue'),
  );
