import { part } from '#engine/prefab';
import { arenarewardtip } from '#modes/arena/arenarewardtip';
import { paperText } from '#ui/blocks';
import { goodsGrid } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const caption = { size: [520, 40], fontSize: 27, bold: true } as const;

export default () =>
  popup(
    'arenarewardtip',
    part(arenarewardtip),
    { height: 500 },
    paperText('text_tip_1', 203994, { ...caption, at: [0, 178] }),
    goodsGrid('lv_icon_1', { at: [0, 72] }),
    paperText('text_tip_2', 203995, { ...caption, at: [0, -42] }),
    goodsGrid('lv_icon_2', { at: [0, -148] }),
  );
