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
    { height: 560 },
    paperText('text_tip_1', 203994, { ...caption, at: [0, 208] }),
    goodsGrid('lv_icon_1', { at: [0, 102] }),
    paperText('text_tip_2', 203995, { ...caption, at: [0, -12] }),
    goodsGrid('lv_icon_2', { at: [0, -118] }),
    paperText('', 411619, { at: [0, -226], fontSize: 24 }),
  );
