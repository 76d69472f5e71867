import { maprewardpreviewtip } from '#battle/mainline/maprewardpreviewtip';
import { node, part } from '#engine/prefab';
import { paperText, sheet } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const HEIGHT = goodsHeight(2);

const rewards = (name: string, title: number, list: string, y: number) =>
  node(
    name,
    { at: [0, y] },
    paperText('', title, { at: [0, HEIGHT / 2 + 34], fontSize: 28, bold: true }),
    sheet('', [608, HEIGHT + 16]),
    goodsGrid(list, { at: [0, -4], size: [600, HEIGHT] }),
  );

export default () =>
  popup(
    'maprewardpreviewtip',
    part(maprewardpreviewtip),
    { size: 'large', height: 820, title: 423002 },
    rewards('node_stage', 423003, 'lv_item', 146),
    rewards('node_team', 423004, 'lv_item1', -222),
  );
