import { buymoneysigntip } from '#activity/tracks/buymoneysigntip';
import { part } from '#engine/prefab';
import { largeGoldButton, paperText } from '#ui/blocks';
import { goodsGrid, goodsHeight } from '#ui/lists/goodslist';
import { popup } from '#ui/popups/popup';

const heading = (name: string, text: string | number, y: number) =>
  paperText(name, text, { at: [0, y], fontSize: 26, bold: true });

export default () =>
  popup(
    'buymoneysigntip',
    part(buymoneysigntip),
    { size: 'large', height: 860, title: 203996 },
    heading('', 203998, 330),
    goodsGrid('lv_all', { at: [0, 172], size: [640, goodsHeight(2)] }),
    heading('text_reached', '', 10),
    goodsGrid('lv_reached', { at: [0, -148], size: [640, goodsHeight(2)] }),
    paperText('text_original', '', { at: [0, -286], fontSize: 24, color: 0x8a7350 }),
    largeGoldButton('btn_charge', '', { at: [0, -350], width: 360 }),
  );
