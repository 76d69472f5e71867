import { column, row, scroll } from '#engine/build';
import { label, nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import { layer_vip } from '#shop/vip/layer_vip';
import { vipDailyRow } from '#shop/vip/vipdailyrow';
import { colour, heading, paperText } from '#ui/blocks';
import { GATE } from '#ui/growth/moongate';
import { packRow } from '#ui/rewards/packrow';
import { ACTION } from '#ui/rewards/rewardcell';
import { c_uitablist } from '#ui/views/c_uitablist';

const look = (name: string, picture: string, active: boolean) =>
  sprite(
    name,
    picture,
    { size: [112, 66], active },
    label('text', '', { size: [100, 36], fontSize: 24, bold: true, color: colour.brown }),
  );
const level = () =>
  node(
    'level',
    { size: [112, 66], with: part(Button, { zoom: 1 }) },
    look('node_nor', 'ui/row/light', true),
    look('node_sel', 'ui/row/chosen', false),
  );

export default () =>
  node(
    'layer_vip',
    { with: part(layer_vip) },
    node(
      'node_stage',
      {},
      sprite('', 'ui/panel/dark', { at: GATE, size: [540, 350], opacity: 235 }),
      heading('text_level_title', '', { at: [0, 410], color: colour.straw }),
      column('node_benefits', { at: [0, 380], anchor: [0.5, 1], size: [480, 0] }),
    ),
    node(
      'tabs_levels',
      { at: [0, -134], size: [648, 70], with: part(c_uitablist, { cells: [level] }) },
      scroll(
        'lv_tabs',
        { size: [648, 76], horizontal: true, vertical: false },
        row('content', { spacingX: 6, top: 4 }),
      ),
    ),
    nested('node_daily', vipDailyRow, { at: [0, -262] }),
    nested('node_weekly', packRow, { at: [0, -428] }),
    paperText('text_level', '', { at: [ACTION, -428], size: [160, 34], fontSize: 24, bold: true, color: 0x8d7c62 }),
    paperText('', '每日奖励按当前贵族等级领取，每周礼包周一更新', { at: [0, -544], fontSize: 21, color: 0x8d7c62 }),
  );
