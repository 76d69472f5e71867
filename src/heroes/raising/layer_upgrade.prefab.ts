import { column, scroll } from '#engine/build';
import { node, part } from '#engine/prefab';
import { heroTraits } from '#heroes/card/herotraits';
import { layer_upgrade } from '#heroes/raising/layer_upgrade';
import { stepRows } from '#heroes/raising/steprows';
import { bar, footButtons, largeGoldButton, largeJadeButton, nightText, paperText } from '#ui/blocks';
import { costList } from '#ui/growth/costlist';

export default () =>
  node(
    'layer_upgrade',
    { with: part(layer_upgrade) },
    paperText('text_lv', 101278, { at: [-300, -114], anchor: [0, 0.5], fontSize: 28, bold: true }),
    bar(
      'bar_lv',
      'gold',
      { at: [82, -114], width: 430, height: 28 },
      nightText('text_numlv', '', { fontSize: 22, bold: true }),
    ),
    scroll(
      'sv_info',
      { at: [0, -283], size: [650, 298] },
      column('content', { spacingY: 4, bottom: 12 }, stepRows('node_step'), heroTraits('traits_hero')),
    ),
    costList('costs_step', { at: [0, -478] }),
    footButtons('', { at: [0, -572] }, largeJadeButton('btn_uplv', ''), largeGoldButton('btn_onekey', '')),
  );
