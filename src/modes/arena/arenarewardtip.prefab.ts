import { part } from '#engine/prefab';
import { arenarewardtip } from '#modes/arena/arenarewardtip';
import { paperTitle } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

export default () =>
  popup(
    'arenarewardtip',
    part(arenarewardtip),
    { height: 500 },
    paperTitle('text_tip_1', 203994, { at: [0, 178] }),
    goodsGrid('lv_icon_1', { at: [0, 72] }),
    paperTitle('text_tip_2', 203995, { at: [0, -42] }),
    goodsGrid('lv_icon_2', { at: [0, -148] }),
  );
