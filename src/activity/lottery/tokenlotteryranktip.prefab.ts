import { tokenlotteryranktip } from '#activity/lottery/tokenlotteryranktip';
import { part } from '#engine/prefab';
import { rankingList } from '#main/ranking/rankinglist';
import { paperText } from '#ui/blocks';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'tokenlotteryranktip',
    part(tokenlotteryranktip),
    { size: 'large', height: 1140, title: '灯火榜' },
    paperText('text_desc', '', { at: [0, 508], fontSize: 22 }),
    rankingList('ranking_lottery', { at: [0, -36], height: 1046, room: 'goods' }),
  );
